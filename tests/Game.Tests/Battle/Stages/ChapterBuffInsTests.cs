/*
 * Checks which buffs a chip trial offers and how many picks a run allows. Begin sets the number of
 * the run on the trial before it initialises and prepares the buffs, and the tests then draw
 * offers from them.
 */
namespace Game.Tests.Battle;

/// <summary>The picks of a run with buffs, on the rules of the chip trials.</summary>
public sealed class ChapterBuffInsTests : GameTest
{
    [Theory]
    [InlineData(ChapterMode.Trial18, false)]
    [InlineData(ChapterMode.Trial19, true)] // the swordsman's own
    public void Black_buffs_come_only_in_the_trial_of_the_held_weapon(ChapterMode mode, bool black)
    {
        EnterAs(SamplePlayer.Mid);
        var buffs = Begin(mode, 1);
        // The draw is random and nothing is picked, so a hundred offers stand in for the whole
        // range.
        Assert.Equal(black, Enumerable.Range(0, 100).SelectMany(_ => buffs.getSelectBuff()).Any(static buff => buff.config.isBlack));
    }

    /// <summary>
    /// Three picks are the rule, 3 + 1 = 4 on the third run and 3 + 2 = 5 on the tenth. The
    /// thirtieth is both, and gets 5 and not 6.
    /// </summary>
    [Theory]
    [InlineData(1, 3)]
    [InlineData(3, 4)]
    [InlineData(10, 5)]
    [InlineData(30, 5)]
    public void Every_third_run_has_one_more_pick_and_every_tenth_two(int run, int picks)
    {
        EnterAs(SamplePlayer.Mid);
        var buffs = Begin(ChapterMode.Trial18, run);
        HashSet<BuffData> picked = [];
        while (buffs.checkBuffOption(0))
        {
            var offer = buffs.getSelectBuff();
            // All three buffs must differ from one another and from those picked before.
            Assert.Equal(3, offer.Except(picked).Distinct().Count());
            picked.Add(offer[0]);
            buffs.selectBuff(offer[0]);
        }

        Assert.Equal(picks, picked.Count);
    }

    private static ChapterBuffIns Begin(ChapterMode mode, int run)
    {
        var trial = ((TrialDataRoot)Hub.getChapterObject(mode)!.dataRoot).getData(1)!;
        trial.dataRoot.enterCount = run;
        var buffs = new ChapterBuffIns();
        buffs.initBuff((TrialStageObject)Fight.createStageObject(trial));
        buffs.prepareBuff();
        return buffs;
    }
}
