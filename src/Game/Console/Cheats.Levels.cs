using Code.Modes.Daily;

namespace Code.Utility;

/// <summary>Levels and the way through them.</summary>
partial class Cheats
{
    /// <summary>A place of the journey, or else a picture of the calendar.</summary>
    [Command("load level")]
    public void LoadLevel(string id)
    {
        if (Get<CoreConfig>().GetLevelByUid(id) == null && Get<DailyConfig>().Progression.Any(level => level.UID == id))
            new DailyCommands().LoadDaily(id);
        else
            Load(Get<GameModes>().For(default), id);
    }

    /// <summary>Finds whole kinds, the last ones first, until so many things are left or a few less than to be found.</summary>
    [Command("collect all items", Closes = true)]
    public void CollectAllItems(int count)
    {
        var hidden = Get<ILevel>().GetHiddenItems();
        var picks = Get<IPickObserverUser>();
        int i = hidden.Count - 1 - count;
        while (i >= 0)
            foreach (var item in hidden.Where(item => item.Type == hidden[i].Type).ToArray())
            {
                picks.PickObject(item);
                if (--i < 0)
                    break;
            }
    }

    [Command("Mark Complete Before")]
    public void MarkCompleteBefore(string id)
    {
        var progress = Get<IProgress>();
        foreach (var level in Get<CoreConfig>().Progression)
        {
            var record = progress.GetData(level.ID);
            record.Unlock = true;
            if (level.ID == id)
                break;
            record.Complete = true;
        }
        progress.SaveProgress();
    }

    /// <summary>Searches with a spyglass. Only the older kind of input lets others steer the camera.</summary>
    [Command("Sniper mode", "Mode", "меняет режим игры на уровне", Closes = true)]
    public void CreateSniperMode()
    {
        var level = GetContainer();
        if (level.TryResolve<ICameraClamp>() == null)
            Log.Warning("The spyglass needs a running level with \"input_version\" \"v1\".");
        else
            level.InjectTree(SpyglassView.Mode.Create());
    }

    [Command("Log Level Info", "Core")]
    public void LogLevelInfo()
    {
        if (GetContainer().TryResolve<ILevel>() is { } level)
            Log.Info($"Level info:\nUID - {level.GetUID()}\nID - {level.GetID()}\nType - {level.GetGameType()}");
        else
            Log.Warning("Failed to find any active level to show its info.");
    }

    [Command("Toggle Items Overrides", "Core")]
    public void ToggleItemsOverrides(bool enabled)
    {
        var level = GetContainer().TryResolve<ILevel>();
        if (level is not LevelCoreLoader loader)
        {
            Log.Warning(
                level == null
                    ? "Failed to find active level to toggle items overrides."
                    : "Items overrides supported only for main levels."
            );
            return;
        }
        // It has to hear the things that come in, which the mere lock of the newer input does not do.
        var picks = (ILifecycle)Get<IPickObserverUser>();
        picks.Stop();
        if (enabled)
            loader.EnableItemsOverrides();
        else
            loader.DisableItemsOverrides();
        picks.Play();
    }

    [Command("Vertical flip level", "Core", "work for base, daily, challenge", Closes = true)]
    public void VerticalFlipLevel()
    {
        var level = Get<ILevel>();
        var picture = level.GetInstance().GetTransform();
        picture.LocalScale = new(-picture.LocalScale.X, 1, 1);
        foreach (var item in level.GetAllItem().OfType<IPickableItem>())
        {
            item.Transform.Rotation = Quaternion.Inverse(item.Transform.Rotation);
            item.Transform.LocalScale = new(-picture.LocalScale.X, 1, 1);
        }
        if (Get<IMapBorder>() is not MapBorder border)
            return;
        border.Stop();
        border.Play();
    }
}
