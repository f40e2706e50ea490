namespace Game.Tests.Battle;

/// <summary>The picks of a run with buffs, on the rules of the fist's chip trial.</summary>
public sealed class ChapterBuffInsTests : GameTest
{
    [Theory]
    [InlineData(1, 3)]
    [InlineData(3, 4)]
    [InlineData(10, 5)]
    [InlineData(30, 5)]
    public void Every_third_run_has_one_more_pick_and_every_tenth_two(int run, int picks)
    {
        EnterAs(SamplePlayer.Mid);
        var trial = ((TrialDataRoot)Hub.getChapterObject(ChapterMode.Trial18)!.dataRoot).getData(1)!;
        trial.dataRoot.enterCount = run;
        var buffs = new ChapterBuffIns();
        buffs.initBuff((TrialStageObject)Fight.createStageObject(trial));
        buffs.prepareBuff();
        HashSet<BuffData> picked = [];
        while (buffs.checkBuffOption(0))
        {
            var offer = buffs.getSelectBuff();
            Assert.Equal(3, offer.Except(picked).Distinct().Count());
            picked.Add(offer[0]);
            buffs.selectBuff(offer[0]);
        }

        Assert.Equal(picks, picked.Count);
    }
}
