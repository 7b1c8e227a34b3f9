namespace Code.Logic;

/// <summary>How far the player has come, and what they own.</summary>
partial class Prefs
{
    public string GetProgress() => _store.GetText("progress");

    public void SetProgress(string text) => _store.Set("progress", text);

    public void SetProgress(Func<string> text) => _store.Set("progress", text);

    public int GetProgressVersion() => _store.GetInt("progress_version");

    public void SetProgressVersion(int version) => _store.Set("progress_version", version);

    public int GetProgressIter() => _store.GetInt("progress_iter");

    public bool HasProgressIter() => _store.Has("progress_iter");

    public void SetProgressIter(int iter) => _store.Set("progress_iter", iter);

    public string GetProgression() => _store.GetText("progression");

    public bool HasProgression() => _store.Has("progression");

    public void SetProgression(string text) => _store.Set("progression", text);

    /// <summary>The version of the content that what was found belongs to.</summary>
    public string GetFindsVersion() => _store.GetText("finds_version");

    public void SetFindsVersion(string version) => _store.Set("finds_version", version);

    /// <summary>The place of the level that the home screen shows first.</summary>
    public int GetMetaIter() => _store.GetInt("meta_iter");

    public bool HasMetaIter() => _store.Has("meta_iter");

    public void SetMetaIter(int value) => _store.Set("meta_iter", value);

    public void ClearMetaIter() => _store.Delete("meta_iter");

    public string GetConsumables() => _store.GetText("consumables");

    public void SetConsumables(string text) => _store.Set("consumables", text);

    public string GetDailyRewardData() => _store.GetText("daily_reward_data");

    public void SetDailyRewardData(string text) => _store.Set("daily_reward_data", text);

    public string GetPlayerName() => _store.GetText("profile_name");

    public void SetPlayerName(string name) => _store.Set("profile_name", name);

    public string? GetProfilePicture() => HasProfilePicture() ? _store.GetText("profile_picture") : null;

    public bool HasProfilePicture() => _store.Has("profile_picture");

    public void SetProfilePicture(string id) => _store.Set("profile_picture", id);

    public string? GetProfileFrame() => HasProfileFrame() ? _store.GetText("profile_frame") : null;

    public bool HasProfileFrame() => _store.Has("profile_frame");

    public void SetProfileFrame(string id) => _store.Set("profile_frame", id);

    public bool WasRateUsShown() => _store.GetInt("rate_us") != 0;

    public void SetRateUsShown(bool isShown) => Set("rate_us", isShown);

    public bool WasShopTabOpened() => _store.GetInt("shop_tab_opened") != 0;

    public void SetShopTabOpened(bool isOpened) => Set("shop_tab_opened", isOpened);
}
