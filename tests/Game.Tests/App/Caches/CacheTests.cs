/*
 * Checks how CacheManager loads packages, figures and textures, counts who uses them and frees
 * them after the last user has gone. Packages are unloaded with their last user, while figures and
 * textures stay for a while and need some time to pass, which Play provides. A package asked for
 * with a callback arrives in a later frame; without one it is there at once. Most tests keep hold
 * of the loaded object and look at IsDisposed or IsOpen afterwards.
 */
namespace Game.Tests.App;

/// <summary>Loading and unloading of the game's own packages and figures.</summary>
public sealed class CacheTests : GameTest
{
    private const string Package = "EducationOtherUI";
    private const string Figure = "enemy1";

    public CacheTests()
    {
        WithoutContent();
        Folders.Use(Folder, packaged: null);
        Time.LetFramesDriveTheClock(DateTimeOffset.UnixEpoch);
    }

    [Fact]
    public void Whoever_still_asks_for_a_figure_while_the_program_ends_gets_none()
    {
        Assert.NotNull(CacheManager.AddSkeletonDataAsset(Figure));
        // Destroy takes effect only with the next frame. From then on both Get and Add have to
        // answer null instead of throwing, and cleaning has to cope with the missing pool.
        CachePoolManager.Pools[CacheManager.SkeletonDataAssetPool].Owner.Destroy();
        Frames(1);
        Assert.Null(CacheManager.GetSkeletonDataAsset(Figure));
        Assert.Null(CacheManager.AddSkeletonDataAsset(Figure));
        CacheManager.Instance.CleanCaches();
    }

    [Fact]
    public void A_package_goes_with_its_last_user_and_so_do_its_sheets()
    {
        // Counted before the package is loaded, as the mark to which the number has to return.
        var pictures = Living.CountPictures();
        CacheManager.AddPackage(Package);
        CacheManager.AddPackage(Package);
        ShowShadow();
        // Two users have asked for the package, so the first removal must leave it loaded.
        CacheManager.RemovePackage(Package);
        Assert.True(UIPackages.IsLoaded(Package));

        CacheManager.RemovePackage(Package);
        Play(1, framesPerSecond: 10);
        Assert.False(UIPackages.IsLoaded(Package));
        Assert.InRange(Living.CountPictures(), 0, pictures);

        CacheManager.AddPackage(Package);
        // After loading again, the sprite has to find the new sheet and not the one that was
        // freed.
        ShowShadow();
    }

    [Fact]
    public void All_who_wait_for_a_package_are_called_once()
    {
        var heard = new List<string>();
        CacheManager.AddPackage(Package, () => heard.Add("first"));
        CacheManager.AddPackage(Package, () => heard.Add("second"));
        CacheManager.AddPackage("NoSuchUI", () => heard.Add("missing"));
        // None of the three calls has loaded the package yet, because they all gave a callback.
        Assert.False(UIPackages.IsLoaded(Package));
        Play(1, framesPerSecond: 10);
        CacheManager.AddPackage(Package, () => heard.Add("late"));
        // A missing package calls back too, so nobody waits in vain. Those who wait are called
        // newest first, and "late" is called at once because the package is already there.
        Assert.Equal(["missing", "second", "first", "late"], heard);
    }

    /// <summary>
    /// A package is given up before it has arrived. The first caller is called back in all three
    /// cases, even if nobody wants the package any more; a second caller who waits makes it 2. The
    /// package stays only if somebody asked again.
    /// </summary>
    [Theory]
    [InlineData("", false, 1)]
    [InlineData("waits", true, 2)]
    [InlineData("needs it now", true, 1)]
    public void A_package_that_was_given_up_on_its_way_stays_only_for_somebody_else(string next, bool stays, int calls)
    {
        var heard = 0;
        CacheManager.AddPackage(Package, () => heard++);
        CacheManager.RemovePackage(Package);
        if (next != "")
            CacheManager.AddPackage(Package, next == "waits" ? () => heard++ : null);
        // Only the call without a callback forces the package to be loaded right away.
        Assert.Equal(next == "needs it now", UIPackages.IsLoaded(Package));
        Play(1, framesPerSecond: 10);
        Assert.Equal((stays, calls), (UIPackages.IsLoaded(Package), heard));

        // In the first case nobody holds the package any more, and this further removal must do no
        // harm.
        CacheManager.RemovePackage(Package);
        Assert.False(UIPackages.IsLoaded(Package));
    }

    [Fact]
    public void A_figure_stays_while_it_is_seen_and_goes_minutes_after_the_last_one()
    {
        new SceneObject("Recycler").Add<Recycler>();
        var foe = SkeletonAnimation_Init.getSkeletonAnimation(Figure)!;
        var data = foe.state.Data!;
        // Far longer than an unused figure is kept, but this one is still in use.
        Play(400, framesPerSecond: 10);
        Assert.False(data.Texture!.IsDisposed);

        var next = SkeletonAnimation_Init.getSkeletonAnimation(Figure)!;
        Assert.Same(data, next.state.Data);
        foe.remove();
        next.remove();
        // 80 seconds after the last figure has gone its texture is still there; 200 seconds after,
        // it is not.
        Play(80, framesPerSecond: 10);
        Assert.False(data.Texture.IsDisposed);
        Play(120, framesPerSecond: 10);
        Assert.True(data.Texture.IsDisposed);
        // Asking again after that must load the figure anew, with a living texture.
        Assert.False(SkeletonAnimation_Init.getSkeletonAnimation(Figure)!.state.Data!.Texture!.IsDisposed);
    }

    [Fact]
    public void Between_two_scenes_figures_are_freed_except_those_on_a_screen()
    {
        var recycler = new SceneObject("Recycler").Add<Recycler>();
        var onField = SkeletonAnimation_Init.getSkeletonAnimation(Figure)!;
        // The data is kept here, since the textures have to be examined after the figure has been
        // removed.
        var (gone, kept) = (onField.state.Data!, SkeletonAnimation_Init.getSkeletonAnimationGGraph("hero1")!.state.Data!);
        onField.remove();
        recycler.Owner.DestroyNow();
        var calls = 0;
        Global.Instance.UnloadUnusedAssets(() => calls++);
        // One second is enough: unloading on request does not wait for the minutes an unused
        // figure is otherwise kept.
        Play(1, framesPerSecond: 10);
        Assert.Equal((1, true, false), (calls, gone.Texture!.IsDisposed, kept.Texture!.IsDisposed));
    }

    [Fact]
    public void A_container_stays_open_for_the_last_of_its_textures()
    {
        var bundle = "commonui_fui.bytes";
        var files = FileUtils.Instance;
        var info = files.GetBundleInfoForFile("CommonUI_fui.bytes");
        files.SetBundleRelation(new BundleRelation
        {
            Bundles = [info], AssetRefs = [new(bundle, 0, 0)], Reses = [new(bundle, ResPathType.BundleAssets, bundle, EAssetEncryptMethod.None)],
        });
        var sheet = CacheManager.AddTexture("sheet0", bundle)!;
        // The container can be opened, but it has no such texture. The failed request must neither
        // give an object nor upset the count of the container's users.
        Assert.Null(CacheManager.AddTexture("no such sheet", bundle));
        var container = CacheManager.GetAssetBundle(bundle)!;
        CacheManager.RemoveTexture("no such sheet");
        // Long enough for unused things to be freed, but sheet0 still comes from this container,
        // so it has to stay open.
        Play(100, framesPerSecond: 10);
        Assert.True(container.IsOpen);

        CacheManager.RemoveTexture("sheet0");
        Play(100, framesPerSecond: 10);
        Assert.Equal((true, false), (sheet.IsDisposed, container.IsOpen));
    }

    /// <summary>
    /// Makes a sprite from a picture of the package and checks that it draws with the very texture
    /// the package holds now.
    /// </summary>
    private static void ShowShadow()
    {
        var shadow = CCSprite.sprite($"ui://{Package}/shadow");
        Assert.Same(UIPackages.GetPicture(shadow.frameName!)!.Texture, shadow.spriteRenderer.Sprite!.Texture);
        // Destroyed at once, so that the sprite does not live on into the checks that follow the
        // unloading.
        shadow.go.DestroyNow();
    }
}
