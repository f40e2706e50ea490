/*
 * Checks the queue that shows news one at a time while the battle waits. Tests hand items to the
 * shared GuideAnimeManager and follow the order in which they start through the started list. An
 * item stays current until animeComplete or rePush is called on it, or the main screen is stopped,
 * so the tests end the items by hand, except where the real animations have to end by themselves.
 */
namespace Game.Tests.UI;

public sealed class GuideAnimeTests : GameTest
{
    private readonly List<int> started = [];

    public GuideAnimeTests() => EnterBareScreen();

    private static GuideAnimeManager Animes => GuideAnimeManager.Instance;

    [Fact]
    public void News_wait_for_windows_and_come_one_after_the_other()
    {
        var window = new SimpleAlertWindow("", "");
        Popups.ShowWindow(window);
        var news = Enumerable.Range(0, 3).Select(number => new Item(started, number)).ToArray();
        foreach (var each in news)
            Animes.addAnime(each);
        Assert.Equal((0, true), (started.Count, Animes.inAnime));
        // An open window holds the queue back. Closing it starts the first item and no more,
        // because that one has not completed.
        window.HideImmediately();
        Assert.Equal([0], started);
        // Puts the running item behind the others and starts the next, which gives the order 0, 1,
        // 2, 0.
        news[0].rePush();
        news[1].animeComplete();
        news[2].animeComplete();
        Assert.Equal([0, 1, 2, 0], started);
        news[0].animeComplete();
        Assert.False(Animes.inAnime);
    }

    [Fact]
    public void Nothing_is_shown_without_a_battle()
    {
        var battle = Main.battleObject;
        // An item added without a battle is kept, not dropped: when the second is added later, it
        // is item 1 that starts, and item 2 waits behind it.
        Main.battleObject = null!;
        Animes.addAnime(new Item(started, 1));
        Assert.Empty(started);
        Main.battleObject = battle;
        Animes.addAnime(new Item(started, 2));
        Assert.Equal([1], started);
    }

    [Fact]
    public void What_is_held_back_comes_when_asked_for()
    {
        Animes.cacheAnime("key", new Item(started, 1));
        Animes.cacheAnime("key", new Item(started, 2));
        // Neither the cached items nor this empty task data may start anything.
        Animes.addNTGetAnime(new NTTaskData());
        Assert.False(Animes.inAnime);
        Animes.addCachedAnime("key");
        Animes.curAnime!.animeComplete();
        Animes.addCachedAnime("key");
        Animes.curAnime!.animeComplete();
        // Both items cached under one key are kept, and they come in the order they were cached.
        Assert.Equal([1, 2], started);
        Assert.False(Animes.inAnime);
    }

    /// <summary>The battle waits for them, so each of them has to end.</summary>
    [Fact]
    public void Everything_that_can_be_shown_ends_and_leaves_nothing()
    {
        ShowAll();
        // The first round may create things that stay for reuse, so living objects are counted
        // after it, and the second round must add none.
        var before = Living.Count();
        ShowAll();
        Assert.Equal(before, Living.Count());
        Assert.Empty(Errors);

        void ShowAll()
        {
            var config = new EquipmentConfig();
            config.initialize(null);
            config.reload(new EquipmentConfigRoot());
            var piece = new EquipmentInstance();
            piece.reloadByConfig(config);
            var mastery = new WeaponData();
            mastery.reloadByConfig(new WeaponConfig());
            var learnt = new EquipmentSkillConfig();
            learnt.initialize(new Dictionary<string, object?> { ["name"] = "流云", ["unlockLevel"] = 5 });
            var skill = new EquipmentSkillIns(new EquipmentIns(piece), new EquipmentSkillInstance { instance = piece, order = 1 });
            skill.instance.reloadByConfig(learnt);
            Animes.addSkillInsUnlockAnime(skill);
            Animes.addPassiveSkillUnlockAnime(mastery, skill.config);
            Animes.addAutoAttackUnlockAnime();
            var (task, chain) = (new BPTaskData(), new HDTaskConfig());
            chain.initialize(JsonParse.DeserializeObject("""{"desc": "", "list": [{"name": "", "count": 1}]}"""));
            task.reloadByConfig(chain);
            Animes.addBPGetAnime(task);
            Animes.cacheVipGetAnime(1, 0, 10);
            Animes.addCachedVipAnime();
            // Plays second by second until the queue is empty, and names the animation that is
            // still running after 30.
            for (var seconds = 0; Animes.inAnime; seconds++)
            {
                Assert.True(seconds < 30, $"{Animes.curAnime} does not end");
                Play(1);
            }

            // Gives whatever outlives the queue time to go before anything is counted.
            Play(2);
        }
    }

    [Fact]
    public void What_could_not_be_shown_does_not_hold_the_battle()
    {
        // Its start throws. The manager has to log that and drop the item, or inAnime would stay
        // true and the battle would wait on.
        Animes.addAnime(new BrokenItem());
        Assert.False(Animes.inAnime);

        // The player left while something was being shown.
        Animes.addAnime(new Item(started, 1));
        // Stopping the main screen ends the running item, though nobody completed it.
        Main.stop();
        Assert.False(Animes.inAnime);
        ExpectError("showing BrokenItem");
    }

    /// <summary>
    /// Records its number and does not complete, which leaves the moment of its end to the test.
    /// </summary>
    private sealed class Item(List<int> started, int number) : GuideAnime
    {
        public override void start() => started.Add(number);
    }

    private sealed class BrokenItem : GuideAnime
    {
        public override void start() => throw new InvalidOperationException("broken");
    }
}
