using System.Numerics;
using Code.Data.Tests;
using Roamly.Engine;
using Roamly.Game.Content.Files;
using ItemPlace = Code.Data.Path.RemoteConfig.ItemPlace;

namespace Code.Tests;

public sealed class LevelLoadingTests : IDisposable
{
    /// <summary>Three apples, three bells and three clocks, with a bell that is harder to find, and room for others.</summary>
    static readonly Template Shelf = new(
        "test/shelf",
        root =>
        {
            var level = root.Add<Level>();
            foreach (string kind in (string[])["clock", "apple", "bell"])
                for (int i = 0; i < 3; i++)
                    level.Items.Add(Thing(root, kind, i));
            var harder = PickableItemOverride.Template.Create(root.Transform).Get<PickableItemOverride>()!;
            harder.OverriddenItem = level.Items.Find(item => item.Id.Id == "bell_1")!;
            harder.Object.IsActive = false;
            level.ItemsOverrides.Add(harder);
            for (int i = 0; i < 9; i++)
                level.Points.Add(Point(root, i));
            level.Collection.Game = new() { ["apple"] = Dot(), ["bell"] = Dot() };
        }
    );

    readonly Journey _journey = new("shelf other") { PackLimit = """[{"PackCount":2,"PackSize":2}]""" };
    readonly AddressablesService _content = new();
    LevelPicture _picture = null!;
    LevelCoreLoader _loader = null!;

    public LevelLoadingTests()
    {
        App.Current.Content.Add(Shelf);
        _journey.Start("shelf other");
        var ready = _content.InitializeAsync(default, null);
        _journey.Host.RunUntil(() => ready.IsCompletedSuccessfully);
    }

    SceneObject Root => _loader.GetInstance().GetTransform().Object;
    string All => string.Join(' ', _loader.GetAllItem().Select(item => item!.UniqueId.Id));
    string Hidden => string.Join(' ', _loader.GetHiddenItems().Select(item => item.UniqueId.Id));

    /// <summary>What stands in the picture.</summary>
    string Seen =>
        string.Join(' ', Root.GetAllBelow<PickableItem>(includeInactive: false).Select(item => item.UniqueId.Id).Order());

    public void Dispose() => _journey.Dispose();

    static PickableItem Thing(SceneObject root, string kind, int number)
    {
        var item = PickableItem.Template.Create(root.Transform).Get<PickableItem>()!;
        (item.Item, item.Id.Id) = (kind, $"{kind}_{number}");
        return item;
    }

    static SpawnPoint Point(SceneObject root, int number)
    {
        var point = new SceneObject("point", root.Transform).Add<SpawnPoint>();
        point.Transform.Position = new(number * 10, 0, 0);
        (point.SortingOrder, point.Light, point.Cover) = (number * 2, new(1, .5f, 0), new(Dot(), new(number * 10, 1, 0)));
        return point;
    }

    static Sprite Dot() => new(new PictureTexture("dot", () => SkiaSharp.SKImage.Create(new(100, 50))));

    void Load(LevelDescriptor level, string place = ItemPlace.Old, bool areHard = false)
    {
        var packs = new LevelPack(_journey.Progress, _journey.Config, AppHost.RemoteConfig.Get<LevelPackData[]>("pack_limit"));
        var request = _journey.At(0);
        request = new(request.Mode, level, request.Iter, request.Loop);
        _picture = new(request, _content, LevelQuality.Default);
        _loader = new(_picture, _journey.Progress, packs, request, new(), place, areHard);
        var load = _loader.InitializeAsync(default, null);
        _journey.Host.RunUntil(() => load.IsCompleted);
        load.GetAwaiter().GetResult();
    }

    ContentData OpenContent()
    {
        LevelContent.AddLoaders(App.Current.Content);
        ContentData.AddLoader(App.Current.Content);
        using var data = _content.LoadAssetAsync<ContentData>(Roamly.Game.Content.Files.ContentFile.Key, default);
        data.WaitForCompletion();
        return data.Result!;
    }

    void LoadShelf(string place = ItemPlace.Old, bool areHard = false) =>
        Load(new() { ID = "shelf", Level = new(Shelf.Key) }, place, areHard);

    /// <summary>A first visit, in which these were found.</summary>
    void Visit(params List<string> found)
    {
        LoadShelf();
        _picture.Dispose();
        _journey.Host.Run();
        _journey.Progress.GetData("shelf").FindItem = found;
    }

    [Fact]
    public void Shows_the_items_of_the_pack_that_are_not_found_yet()
    {
        Visit("clock_0", "clock_2", "gone");
        LoadShelf();
        Assert.Equal("bell_1 bell_2 clock_1 clock_2", All);
        Assert.Equal("bell_1 bell_2 clock_1", Hidden);
        Assert.Equal(Hidden, Seen);
        Assert.Equal(["clock_2"], _journey.Progress.GetData("shelf").FindItem);
    }

    [Fact]
    public void Harder_items_take_the_places_of_others()
    {
        LoadShelf(areHard: true);
        Assert.Equal("bell_2 clock_1 clock_2 bell_1", All);
        Assert.IsType<PickableItemOverride>(_loader.GetHiddenItems()[^1]);
        Assert.Equal("bell_1 bell_2 clock_1 clock_2", Seen);
        _loader.DisableItemsOverrides();
        Assert.Equal("bell_1 bell_2 clock_1 clock_2", Seen);
        Assert.IsType<PickableItem>(_loader.GetAllItem()[^1]);
    }

    [Fact]
    public void Items_hidden_by_chance_keep_their_identity_and_take_the_light_and_cover_of_their_place()
    {
        Visit("apple_1");
        LoadShelf(ItemPlace.New);
        Assert.Equal("apple_1 apple_2 bell_1 bell_2", All);
        Assert.Equal("apple_2 bell_1 bell_2", Seen);
        foreach (var item in _loader.GetHiddenItems())
        {
            var point = item.Transform.Parent!.Object.Get<SpawnPoint>()!;
            Assert.Equal((point.Light, point.SortingOrder), (item.Icon.Colour, item.Icon.SortingOrder));
            // It comes and goes with the thing, but does not move with it.
            var cover = Covers().Single(cover => cover.Position == point.Transform.Position + System.Numerics.Vector3.UnitY);
            Assert.Equal(point.SortingOrder + 1, cover.Object.Get<SpriteRenderer>()!.SortingOrder);
            item.Transform.Position = new(-50, 0, 0);
            Assert.Contains(cover, Covers());
            item.Deactivate();
            Assert.DoesNotContain(cover, Covers());
        }

        IEnumerable<Transform> Covers() =>
            Root.Transform.Children.Where(child => child.Object is { Name: "cover", IsActiveInScene: true });
    }

    void ComeAgain(int loop = 2)
    {
        var request = _journey.At(0);
        new FakeLevelFlipper(
            _loader,
            _loader,
            _loader,
            _picture,
            new(request.Mode, request.Level, request.Iter, loop)
        ).LateInitialize();
    }

    [Fact]
    public void In_a_later_round_the_picture_is_mirrored_and_most_things_lie_elsewhere()
    {
        LoadShelf();
        _loader.GetInstance().GetCollection().Game["clock"] = Dot();
        var things = _loader.GetAllItem().Cast<PickableItem>().ToArray();
        var points = ((IRandomLevel)_loader).GetInstance().GetSpawnPoints();
        for (int i = 0; i < things.Length; i++)
            things[i].Transform.Position = points[i].Transform.Position;
        foreach (var point in points.Skip(points.Count / 2))
            point.Unfit = ["bell"];
        var level = _loader.GetInstance().GetTransform().Object.Get<Level>()!;
        foreach (string kind in (string[])["bell", "trumpet"])
        {
            level.KeptPoints.Add(Point(Root, 50 + level.KeptPoints.Count));
            level.KeptPoints[^1].ID = kind;
        }
        ComeAgain();
        int[] places = [.. things.Select(thing => (int)MathF.Round(-thing.Transform.Position.X / 10))];
        Assert.Equal(4, places.Distinct().Count());
        Assert.InRange(places.Count(place => place < things.Length), 0, 2);
        Assert.All(things, thing => Assert.True(thing.Transform.Parent!.Object.Get<SpawnPoint>()!.Suits(thing.Look)));
        // What is kept for a kind is taken by one of its things, and by nobody else.
        Assert.Equal("bell", Assert.Single(things, thing => thing.Transform.Parent!.Object.Get<SpawnPoint>()!.ID != "").Look);
    }

    /// <summary>Bells and trumpets share a place, and belong to two rounds. The clock has one of its own.</summary>
    [Theory]
    [InlineData(2, "bell clock")]
    [InlineData(3, "clock")]
    [InlineData(4, "")]
    public void Places_that_people_have_chosen_rest_for_a_round_and_serve_up_to_the_third(int loop, string kinds)
    {
        LoadShelf();
        var level = Root.Get<Level>()!;
        level.Collection.Game["clock"] = Dot();
        foreach (var (kind, place) in new[] { ("bell", 50), ("trumpet", 50), ("clock", 51) })
        {
            level.KeptPoints.Add(Point(Root, place));
            level.KeptPoints[^1].ID = kind;
        }
        ComeAgain(loop);
        var things = _loader.GetAllItem().Cast<PickableItem>().Where(thing => thing.Transform.Position.X <= -500);
        Assert.Equal(kinds, string.Join(' ', things.Select(thing => thing.Look).Order()));
    }

    [Fact]
    public void In_a_picture_without_free_places_things_stay_where_they_are_mirrored_with_it()
    {
        LoadShelf();
        var level = _loader.GetInstance().GetTransform().Object.Get<Level>()!;
        level.Points.Clear();
        level.Collection.Game["clock"] = Dot();
        var things = _loader.GetAllItem().Cast<PickableItem>().ToArray();
        for (int i = 0; i < things.Length; i++)
            things[i].Transform.Position = new(i + 1, 2, 0);
        ComeAgain();
        Assert.Equal([-1, -2, -3, -4], things.Select(thing => thing.Transform.Position.X));
        Assert.All(things, thing => Assert.Equal(1, thing.Transform.Scale.X));
    }

    [Fact]
    public void In_a_mirrored_picture_a_thing_is_turned_back_but_its_shadow_falls_as_all_others()
    {
        var picture = new SceneObject("picture");
        var thing = Thing(picture, "bell", 0);
        picture.Transform.LocalScale = thing.Transform.LocalScale = new(-1, 1, 1);
        var point = Point(picture, 1);
        point.HasFloor = true;
        thing.StandAt(point, new() { Game = { ["bell"] = Dot() }, Shadows = { ["bell"] = Dot() } });
        Assert.Equal((1, -1), (thing.Transform.Scale.X, thing.Shadow!.Transform.Scale.X));
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(false, -1)]
    [InlineData(true, -1)]
    public void What_was_set_right_stands_as_the_player_sees_it_mirrored_or_not(bool isFlipped, int side)
    {
        var picture = new SceneObject("picture");
        var thing = Thing(picture, "oar", 0);
        picture.Transform.LocalScale = thing.Transform.LocalScale = new(side, 1, 1);
        var point = Point(picture, 1);
        point.HasFloor = true;
        // It reaches just into the opening of the point, and can be tapped beside it as well.
        point.Opening = new(new(-5, -5), new(5.5f, 10));
        thing.StandAt(
            point,
            new() { Game = { ["oar"] = Dot() }, Shadows = { ["oar"] = Dot() } },
            new(Right: 50, Down: -20, Turn: 90, Size: .5f, IsFlipped: isFlipped)
        );
        var place = thing.Transform.Position - point.Transform.Position;
        Assert.Equal((.5f, .2f), (MathF.Round(place.X, 3), MathF.Round(place.Y, 3)));
        // What was its top points to the right then.
        var top = Vector3.TransformNormal(Vector3.UnitY, thing.Transform.ToWorld);
        Assert.Equal((1, 0), (MathF.Round(top.X, 3), MathF.Round(top.Y, 3)));
        Assert.Equal(isFlipped ? -1 : 1, MathF.Round(thing.Transform.Scale.X));
        var above = Vector3.TransformNormal(Vector3.UnitY, thing.Shadow!.Transform.ToWorld);
        Assert.Equal((0, 1), (MathF.Round(above.X, 3), MathF.Round(above.Y, 3)));
        Assert.Equal(Dot().Size * .5f, thing.Sprite.Sprite!.Size);
        Assert.InRange(Vector3.Distance(thing.Sprite.Bounds.Centre, thing.Collider.Transform.Position), 0, .001f);
    }

    [Fact]
    public void In_a_window_a_thing_is_upright_and_looks_out_over_the_sill()
    {
        var point = Point(new("picture"), 0);
        point.Seat = new(Size: .8f, IsHeld: true, Rim: 30, Width: 200);
        var upright = Dot();
        var key = point.Put(
            PickableItem.Template,
            "key",
            "key_0",
            new() { Game = { ["key"] = Dot() }, Held = { ["key"] = upright } }
        );
        Assert.Same(upright.Texture, key.Sprite.Sprite!.Texture);
        // It reaches 20 pixels above its foot. Most of that looks out over the sill, which is 30 pixels high.
        Assert.Equal(new(.8f, .4f), key.Sprite.Sprite.Size);
        Assert.InRange(key.Sprite.Bounds.Centre.Y, .2f, .3f);
    }

    [Fact]
    public void A_level_of_the_content_stands_as_it_was_drawn_and_goes_with_its_scene()
    {
        var content = OpenContent();
        _journey.PackLimit = "";
        _journey.Start("shelf");
        var harbour = content.Levels[0];
        Load(harbour);
        var area = _loader.GetInstance().GetBounds();
        Assert.Equal(new(40.96f, 30.72f, 0), area.Size);
        Assert.Equal(harbour.ItemsCount, _loader.GetHiddenItems().Count);
        Assert.All(
            _loader.GetHiddenItems().Cast<PickableItem>(),
            item =>
            {
                Assert.True(item.Sprite.Bounds.Contains(item.Collider.Transform.Position));
                Assert.True(area.Touches(item.Sprite.Bounds));
                Assert.Contains(item.Type, _loader.GetInstance().GetCollection().Sprites);
            }
        );
        _picture.Dispose();
        _journey.Host.Run();
        Assert.Empty(App.Current.World.Scenes.FindAll<Level>());
    }

    [Fact]
    public void What_stands_before_the_things_of_a_small_level_ends_where_its_picture_does()
    {
        var level = OpenContent().DailyLevels.Find(level => HasCoverAtTheBorder(File<LevelFile>(level.Level!.Key)));
        Assert.NotNull(level);
        Load(new() { ID = "daily", Level = level.Level });
        var picture = Root.Get<Level>()!.Backgrounds[0].Bounds;
        var covers = Root.GetAllBelow<SpriteRenderer>(includeInactive: true).Where(show => show.Object.Name == "cover").ToArray();
        Assert.NotEmpty(covers);
        Assert.All(
            covers,
            cover =>
            {
                var away = Vector3.Abs(cover.Bounds.Centre - picture.Centre) + cover.Bounds.Size / 2;
                Assert.True(away.X <= picture.Size.X / 2 + .001f && away.Y <= picture.Size.Y / 2 + .001f);
            }
        );
        _picture.Dispose();

        // Somebody stands before a thing, and is higher or wider than the part of the town that is shown.
        static bool HasCoverAtTheBorder(LevelFile level)
        {
            var places = File<PictureFile>(level.Picture).Places;
            var (left, top, width, height) = level.Part;
            return level.Items.Any(item =>
                places[item.Place].Cover is var (area, corner)
                && (
                    corner.X < left
                    || corner.Y < top
                    || corner.X + area.Width > left + width
                    || corner.Y + area.Height > top + height
                )
            );
        }

        static T File<T>(string key)
        {
            var file = App.Current.Content.Load<byte[]>(key);
            file.Wait();
            var read = DataFile.Read<T>(file.Result);
            file.Release();
            return read;
        }
    }
}
