/*
 * Plays single trials to their end and appends a line of figures about each to a text file,
 * without asserting anything about the outcome. `Go` does the work, and the two classes below only
 * choose the player, the mode and the tier.
 */
namespace Game.Tests.Modes;
public abstract class ProbeBase : GameTest
{
    protected static void Go(bool late, int mode, int tier)
    {
        EnterAs(late ? SamplePlayer.Late : SamplePlayer.Mid);
        var root = (TrialDataRoot)Hub.getChapterObject(mode)!.dataRoot;
        // Both modes need a state before they can be entered: in 10 the tier becomes a starting
        // score, and in 11 enough entries must come first, before the level is set.
        if (mode == 10) Hub.updatePvpScoreByForce(root.getStartPvpScoreByIndex(tier), root);
        if (mode == 11) { Hub.addTrialEnterCount("trial1", 6, 99); Hub.resetChapter(Hub.trial11Obj, tier, false); }
        // Taken before the trial starts, so the line shows the player's own strength outside it.
        var (atk, hp) = (Fight.hero.ins.attack, Fight.hero.ins.maxHealth);
        Open(TrialWindow.GetTrialWindowByDataRoot(root)); Tap("enterBtn");
        var t = 0.0;
        // The line is written in the finally block, so a run that fails or gets stuck still leaves
        // its figures. The value t gains 0.5 per callback and is true only while the beat of
        // `PlayRun` is half a second.
        try { PlayRun(() => Top is ITrialResultWindow or RewardWindow || Top?.GetType().Name.Contains("Revive") == true, () => t += 0.5); }
        finally {
        var s = Fight.stageObj;
        // AppendAllText creates the file but not its folder, which must exist already.
        File.AppendAllText("/tmp/arena/probe.txt", $"late={late} mode={mode} tier={tier} atk={atk:0} hp={hp:0} t={t} top={Top?.GetType().Name} stage={s.currentStage} hp%={Fight.hero.ins.currentHealth / Fight.hero.ins.maxHealth:0.00} "
            + (s is PvpTrialStageObject p ? $"dmg={p.currentPvpScore / p.pvpTierCon.rate:0} score={p.currentPvpScore:0} kills={p.killFoeCount} clock={p.curChapterDelay:0}" : s is ChipTrialStageObject c ? $"dmg={c.currentTrialScore:0} lv={c.currentTrialStage}" : $"{(Top as RewardWindow)?.bgType}") + "\n"); }
    }
}
public sealed class ProbeA : ProbeBase { [Theory] [InlineData(10, 1)] [InlineData(10, 3)] [InlineData(10, 4)] [InlineData(18, 0)] [InlineData(20, 0)] [InlineData(11, 5)] public void Mid(int m, int t) => Go(false, m, t); }
public sealed class ProbeB : ProbeBase { [Theory] [InlineData(10, 4)] [InlineData(10, 5)] [InlineData(10, 6)] [InlineData(19, 0)] [InlineData(21, 0)] public void Late(int m, int t) => Go(true, m, t); }
