/*
 * Follows a player through the chapters of a TrialDataRoot: what opens when one is passed, what a
 * save restores, how progress is set, and how the first reward is used up. Load builds a
 * configuration and, if wanted, a save, and gives both to the root. The tests then compare Status,
 * the chapter counters and the list of events in the order they were raised.
 */
namespace Game.Tests.Data;

public sealed class ChapterDataTests
{
    private readonly TrialDataRoot trial = new();
    private readonly List<string> news = [];

    public ChapterDataTests()
    {
        trial.unlockChapterAction += id => news.Add($"unlock {id}");
        trial.passChapterAction += id => news.Add($"pass {id}");
        trial.addChapterBattleCountAction += chapter => news.Add($"battle {chapter.id}");
    }

    /// <summary>
    /// One digit for each chapter in order: 0 is locked, 1 is open and 2 is passed.
    /// </summary>
    private string Status => string.Concat(trial.dataList.Select(chapter => (int)chapter.status));

    /// <summary>
    /// Each attempt counts as a battle, passed or not. Only the first pass unlocks chapter 2 and
    /// reports the pass, and it does so before its battle is counted; the repeat adds just a
    /// battle. The stage follows the latest attempt, here 4, while maxStage keeps the best, 9.
    /// </summary>
    [Fact]
    public void A_passed_chapter_opens_the_next()
    {
        Load(3, null);
        Assert.Equal(("100", 1, 0), (Status, trial.currentChapter, trial.maxPassChapter));

        trial.passChapter(trial.getChapterData(1)!, 7, pass: false);
        Assert.Equal(1, trial.getChapterData(1)!.failCount);
        trial.passChapter(trial.getChapterData(1)!, 9, pass: true);
        trial.passChapter(trial.getChapterData(1)!, 4, pass: true);
        Assert.Equal(("210", 2, 1), (Status, trial.currentChapter, trial.maxPassChapter));
        Assert.Equal(["battle 1", "unlock 2", "pass 1", "battle 1", "battle 1"], news);
        Assert.Equal((4, 9), (trial.dataList[0].stage, trial.dataList[0].maxStage));
        // Trim applies to the second literal only and removes its leading space. Stages that are
        // still 0 are left out of the save.
        Assert.Equal(
            """{"1":{"in":true,"status":2,"id":1,"stage":4,"maxStage":9,"maxStageOfCurRun":9},""" +
            """ "2":{"in":true,"status":1,"id":2},"3":{"in":true,"status":0,"id":3}}""".Trim(),
            JsonParse.SerializeObject(trial.toCacheData()["data"]));
    }

    /// <summary>
    /// A save of "222" for four chapters stands at 3, because the fourth has no entry. The check
    /// then opens the fourth, giving "2221", but leaves currentChapter at 3. If the last saved
    /// chapter is not passed, nothing opens.
    /// </summary>
    [Theory]
    [InlineData("222", 3, 3)] // the fourth came with an update
    [InlineData("000", 0, 0)]
    [InlineData("210", 2, 1)]
    public void The_save_tells_where_the_player_is(string saved, int current, int passed)
    {
        Load(4, saved);
        Assert.Equal((current, passed), (trial.currentChapter, trial.maxPassChapter));
        trial.checkUnlockLastChapter();
        Assert.Equal(saved == "222" ? "2221" : saved + "0", Status);
        Assert.Equal(current, trial.currentChapter);
    }

    /// <summary>
    /// Chapters before the given one count as passed and later ones as locked. The given one is
    /// open, or passed with the next one opened; after chapter 5 of 5 there is none to open.
    /// </summary>
    [Theory]
    [InlineData(3, false, "22100")]
    [InlineData(3, true, "22210")]
    [InlineData(5, true, "22222")]
    public void Progress_can_be_set(int chapter, bool passed, string status)
    {
        Load(5, null);
        trial.reset(chapter, passed);
        Assert.Equal(status, Status);
    }

    /// <summary>
    /// Claiming removes the gem from the list and leaves the ordinary gold. Claiming for chapter 2,
    /// which does not exist, changes nothing. Passing the only chapter raises no unlock.
    /// </summary>
    [Fact]
    public void The_first_reward_is_given_once()
    {
        Load(1, null);
        var chapter = trial.dataList[0];
        Assert.Equal([Resource.Gem, Resource.Gold], chapter.reward.Select(reward => reward.rewardId));
        trial.claimFirstReward(1);
        trial.claimFirstReward(2);
        Assert.Equal([Resource.Gold], chapter.reward.Select(reward => reward.rewardId));
        trial.passChapter(chapter, 3, pass: true);
        Assert.Equal(["pass 1", "battle 1"], news);
        Assert.Equal(0, chapter.stage); // the configuration lets it go on where it was
    }

    /// <summary>
    /// Takes one status digit for each saved chapter, with ids from 1, and may get fewer digits
    /// than chapters; null means a player without a save. A single chapter also gets
    /// needResetWhenPass false, which the reward test relies on.
    /// </summary>
    private void Load(int chapters, string? statuses)
    {
        var goesOn = chapters == 1 ? "false" : "true";
        var entries = Enumerable.Range(1, chapters).Select(id => $$"""
            "{{id}}":{"firstReward":{"gem":5},"reward":[{"gold":10}],"needResetWhenPass":{{goesOn}}}
            """);
        var config = new TrialConfigRoot();
        config.initialize(Parse($$"""{"config":{ {{string.Join(',', entries)}} },"difficulty":[{"startWave":9},{"startWave":1}]}"""));
        // The difficulties are written as 9 and 1 but come out sorted by startWave, so 1 is first.
        Assert.Equal((chapters, 1), (config.maxChapter, config.difficulty[0].startWave));
        var save = statuses?.Select((status, index) => $$"""
            "{{index + 1}}":{"id":{{index + 1}},"status":{{status}}}
            """);
        trial.reloadData(save == null ? null : Parse($$"""{"data":{ {{string.Join(',', save)}} } }"""), config);

        static Dictionary<string, object?> Parse(string json) => JsonParse.DeserializeObject(json)!;
    }
}
