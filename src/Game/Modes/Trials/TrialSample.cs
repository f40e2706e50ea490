namespace Game.Modes;

/// <summary>Sample players have won the levels that suit their strength, and have tickets left.</summary>
public sealed class TrialSample : SampleShare
{
    public override void Grow(SamplePlayer player, EducationData hub)
    {
        foreach (var trial in hub.normalTrialList.Where(static trial => trial.unlockData?.isUnlock != false))
        {
            var isForge = trial.type == ChapterType.OtherTrial;
            var won = isForge ? player.Between(mid: 1, late: 6) : player.Between(mid: 8, late: 17);
            hub.resetChapter(trial, (int)won + 1, passed: false);
        }

        foreach (var root in hub.trialDataRoots)
            hub.viewTrial(root);
    }
}
