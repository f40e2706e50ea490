/*
 * Takes a game through updates against a running server and checks which content counts
 * afterwards. Publish puts changed files on the server under a version number, StartLoading begins
 * a new start of the game, and PlayUntil plays on until a condition holds; Arrive joins the last
 * two. The tests observe the hero's health and a layout's text, where 400 and the old text stand
 * for the package, and Fetched for what was downloaded. Faults are set on way before the call they
 * should hit, and an alert ends a failed attempt.
 */
using CommonUI;
using EducationUI;

namespace Server.Tests;

/// <summary>Changed content on its way from the server into the game.</summary>
public sealed class UpdateTests : LaunchTest
{
    private const string Layouts = "ui/CommonUI.resource";
    private const string Wrong = "更新檔案有誤，請稍後重試。";

    private static readonly Change OtherLayout = new(Layouts, "確定要離開遊戲嗎？", "真的要離開江湖嗎？");
    private static readonly Change OtherText = new("texts.resource", "\"點擊複製用戶ID\"", "\"點我複製用戶ID\"");

    private static bool HasOtherLayout => AlertSureAdapterNode.CreateInstance()!.contentLabel.Text == OtherLayout.To;

    /// <summary>
    /// Lists the requests since the last start, as the expectations below show, cut to version and
    /// file: "2/PatchManifest.bytes". A resumed download has its range behind the name.
    /// </summary>
    private string[] Fetched =>
        [.. way.Asked.Where(asked => asked.StartsWith("GET /cdn/", StringComparison.Ordinal)).Select(asked => asked["GET /cdn/".Length..])];

    [Fact]
    public void Changed_tables_layouts_and_texts_count_at_once_and_are_not_fetched_or_read_twice_afterwards()
    {
        Publish(2, StrongerHero, OtherLayout, OtherText);
        Arrive();
        Assert.Equal((900, true), (HeroHealth, HasOtherLayout));
        Assert.Equal("點我複製用戶ID", LocalizedUtils.StringForKey("点击复制用户Id"));
        Assert.False(Directory.Exists(PathTool.DownloadFolder));

        StartLoading();
        // Read before the main screen is there. The comparison below fails if the start reads the
        // table a second time.
        var readBehindTheSplash = HeroDataHandler.Instance.configRoot;
        PlayUntil(() => IsThere);
        Assert.Equal((900, true), (HeroHealth, HasOtherLayout));
        Assert.Same(readBehindTheSplash, HeroDataHandler.Instance.configRoot);
        Assert.Equal(["2/PatchManifest.bytes"], Fetched);
    }

    [Fact]
    public void An_update_reaches_a_player_who_logs_in_again_without_ending_the_program()
    {
        StartLoading(withMainScreen: true);
        PlayUntil(() => EducationNode.Instance is { hadStartBattleOver: true });
        var before = EducationNode.Instance;

        Publish(2, StrongerHero, OtherLayout);
        PopupManager.Instance.ReloadLoadingScene();
        // The old screen already meets the first condition, so only a different instance shows
        // that the reload is over.
        PlayUntil(() => EducationNode.Instance is { hadStartBattleOver: true } main && main != before);

        Assert.Equal((900, true), (EducationNode.Instance!.battleObject!.hero.healthIns.maxHealth, HasOtherLayout));
    }

    [Fact]
    public void The_next_version_brings_only_what_differs_also_what_is_as_it_was_at_first()
    {
        Publish(2, StrongerHero, OtherLayout);
        Arrive();

        // The hero is as in the package again, but not as in version 2, so the stored file mustn't
        // survive. The layout stays the same and isn't fetched under 3.
        Publish(3, StrongerHero with { To = StrongerHero.From }, OtherLayout);
        Arrive();

        Assert.Equal((400, true), (HeroHealth, HasOtherLayout));
        Assert.DoesNotContain($"3/{Layouts}", Fetched);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_withdrawn_update_gives_way_to_the_package(bool serverHasThePackage)
    {
        var published = Publish(2, StrongerHero, OtherLayout);
        Arrive();

        Directory.Delete(published, recursive: true);
        // Either the server has no version at all, or it has version 1 without changes; the
        // outcome must be the same.
        if (serverHasThePackage)
            Publish(1);
        Arrive();

        Assert.Equal((400, false, false), (HeroHealth, HasOtherLayout, StoredUpdate.Exists));
    }

    [Theory]
    [InlineData(HeroFile)]
    [InlineData("6f3d2c2106350e2d091b021cd812d8b6.resource")] // the index
    public void A_damaged_file_is_fetched_again_but_not_for_ever(string file)
    {
        Publish(2, StrongerHero);
        (way.FaultyCall, way.Fault) = ($"cdn/2/{file}", Fault.Damage);
        StartLoading();
        PlayUntil(() => Alert != null);
        Assert.Equal((Wrong, false), (Where, StoredUpdate.Exists));

        // Emptied so that the count covers the retry alone: one damaged fetch and one good one
        // make 2.
        way.Asked.Clear();
        way.Fault = Fault.DamageOnce;
        TryAgain();
        PlayUntil(() => IsThere);
        Assert.Equal((900, 2), (HeroHealth, Fetched.Count(name => name == $"2/{file}")));
        ExpectUpdateErrors();
    }

    [Fact]
    public void A_file_that_was_lost_on_the_device_comes_again()
    {
        Publish(2, StrongerHero);
        Arrive();

        // Emptied rather than deleted, so a check that the file exists isn't enough to notice the
        // loss.
        File.WriteAllText(PathTool.MakePersistentLoadPath(HeroFile), "");
        Arrive();

        Assert.Equal(900, HeroHealth);
    }

    [Theory]
    [InlineData(Fault.Cut)]
    [InlineData(Fault.Stall)]
    public void A_broken_download_goes_on_where_it_was_after_a_new_start(Fault fault)
    {
        Publish(2, OtherLayout);
        var begun = new FileInfo(PathTool.MakeABDownloadPath(Layouts));
        (way.FaultyCall, way.Fault) = ($"cdn/2/{Layouts}", fault);
        StartLoading();
        // A new FileInfo each time, because one keeps the length it first read.
        PlayUntil(() => Label.EndsWith("MB)", StringComparison.Ordinal) && File.Exists(begun.FullName)
            && new FileInfo(begun.FullName).Length > 0);
        if (fault == Fault.Cut) // from a stalled one he goes without waiting
            PlayUntil(() => Alert != null);

        StartLoading();
        // The first reading of this length, taken before PlayUntil lets the new start add to the
        // file. With 5000 bytes there, the request must say "bytes=5000-".
        var half = begun.Length;
        way.FaultyCall = null;
        PlayUntil(() => IsThere);

        Assert.True(HasOtherLayout);
        Assert.Equal([$"2/{Layouts} bytes={half}-"], Fetched.Where(name => name.Contains(Layouts)));
        Assert.All(TakeErrors(), error => Assert.StartsWith("Hotfix_Step6", error)); // unless the game ended first
    }

    [Fact]
    public void A_download_that_stalls_is_given_up()
    {
        Publish(2, OtherLayout);
        (way.FaultyCall, way.Fault) = ($"cdn/2/{Layouts}", Fault.Stall);
        StartLoading();
        PlayUntil(() => Label.EndsWith("MB)", StringComparison.Ordinal));
        BePatient(false);
        PlayUntil(() => Alert != null);
        Assert.StartsWith("網路連線失敗", Where);
        ExpectUpdateErrors();
    }

    [Theory]
    [InlineData("../escaped")]
    [InlineData("ui/../../escaped")]
    [InlineData("..\\escaped")]
    [InlineData("/tmp/escaped")]
    [InlineData("C:/escaped")]
    [InlineData("PatchManifest.bytes")]
    [InlineData("")]
    public void A_manifest_with_a_name_that_leads_elsewhere_is_refused_whole(string name)
    {
        var published = Publish(2, StrongerHero);
        var manifest = PatchManifest.Of(published);
        // Hash and size fit an empty file, so the name alone can be the reason for refusal.
        manifest.Elements.Add(name, new PatchElement(name, HashUtility.BytesMD5([]), 2, 0, "buildin"));
        File.WriteAllBytes(Path.Join(published, PatchDefine.PatchManifestFileName), manifest.ToBytes());

        StartLoading();
        PlayUntil(() => Alert != null);

        Assert.Equal(Wrong, Where);
        // The manifest is judged before any file is fetched, so the good hero file isn't asked for
        // either.
        Assert.Equal(["2/PatchManifest.bytes"], Fetched);
        Assert.Empty(Directory.GetFileSystemEntries(Folder, "escaped", SearchOption.AllDirectories));
        ExpectUpdateErrors();
    }

    [Fact]
    public void A_disk_that_takes_nothing_is_named()
    {
        Publish(2, StrongerHero);
        // A folder where the file should go makes writing fail.
        var obstacle = Directory.CreateDirectory(PathTool.MakeABDownloadPath(HeroFile));
        StartLoading();
        PlayUntil(() => Alert != null);
        Assert.StartsWith("無法儲存更新", Where);

        obstacle.Delete();
        TryAgain();
        PlayUntil(() => IsThere);
        ExpectUpdateErrors();
    }

    /// <param name="obstacle">The deployment breaks off when it comes to this file.</param>
    [Theory]
    [InlineData(HeroFile)]
    [InlineData(Layouts)]
    [InlineData("PatchManifest.bytes")]
    public void A_deployment_that_is_broken_off_is_finished_before_anything_is_read(string obstacle)
    {
        Publish(2, StrongerHero with { To = "\"health\":500" });
        Arrive();
        Publish(3, StrongerHero, OtherLayout);
        StartLoading();
        // Stops while version 3 is still downloading, so that the obstacle lies in place before
        // deployment comes to it.
        PlayUntil(() => HotfixManager.Instance.curState is Hotfix_Step6_StartDownload
            && File.Exists(PathTool.MakeABDownloadPath(HeroFile)));
        var path = PathTool.MakePersistentLoadPath(obstacle);
        File.Delete(path);
        Directory.CreateDirectory(path);
        PlayUntil(() => Alert != null);

        Directory.Delete(path);
        StartLoading();
        // No frame has been played since the start, so the start itself must have finished the
        // deployment; 500 would be version 2.
        Assert.Equal(900, HeroHealth);
        PlayUntil(() => IsThere);
        Assert.True(HasOtherLayout);
        Assert.Equal(["3/PatchManifest.bytes"], Fetched);
        ExpectUpdateErrors();
    }

    [Fact]
    public void Until_all_files_are_there_the_old_version_counts()
    {
        Publish(2, StrongerHero with { To = "\"health\":500" });
        Arrive();
        Publish(3, StrongerHero, OtherLayout);
        (way.FaultyCall, way.Fault) = ($"cdn/3/{Layouts}", Fault.Cut);
        StartLoading();
        PlayUntil(() => Alert != null);

        StartLoading();

        // The hero's new file may have arrived, but without the layout version 3 isn't whole.
        Assert.Equal(500, HeroHealth);
        ExpectUpdateErrors();
    }

    [Fact]
    public void What_is_left_for_later_is_offered_on_the_main_screen_until_the_player_has_it()
    {
        // Marks the layout as content that may come later; the start doesn't fetch it but offers
        // it with its size, 1234567 bytes as 1.23MB.
        var size = new FileInfo(Path.Join(Publish(2, OtherLayout with { Position = EBundlePos.ingame }), Layouts)).Length;
        StartLoading(withMainScreen: true);
        PlayUntil(() => IsThere && Alert != null);
        Assert.Contains($"{size / 1e6:F2}MB", Where);
        Assert.DoesNotContain($"2/{Layouts}", Fetched);

        (way.FaultyCall, way.Fault) = ($"cdn/2/{Layouts}", Fault.Cut);
        TryAgain();
        PlayUntil(() => Alert != null);
        Assert.StartsWith("資源下載失敗", Where);
        Assert.False(Global.Instance.loadingNode!.show);

        way.FaultyCall = null;
        TryAgain();
        Assert.True(Global.Instance.loadingNode.show);
        PlayUntil(() => !Global.Instance.loadingNode.show);

        Arrive();
        Assert.Equal((true, 0), (HasOtherLayout, HotfixManager.Instance.InGameDownloadSize));
        ExpectUpdateErrors();
    }

    /// <summary>
    /// A start that ends in an alert never gets to the main screen, so tests of failures make these
    /// calls themselves.
    /// </summary>
    private void Arrive()
    {
        StartLoading();
        PlayUntil(() => IsThere);
    }
}
