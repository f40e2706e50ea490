/*
 * Samples the running battle each frame and listens to its events, adding up results until Report
 * writes them. Begin puts the component on a persistent object, so one record spans several
 * battles. When OnFrame meets another battle object it subscribes to it, and from then on the
 * events raise kills, defeats and deaths.
 */
using EducationUI;
using Engine;
using Engine.Scenes;
using Game.Battle;

namespace Desktop;

/// <summary>Counts the results of the battles in a capture, for balancing the game.</summary>
internal sealed class BattleRecord : Component
{
    private const int Gold = 1;

    private BattleObject? battle;
    private int deaths, defeats;
    private double? firstChief, firstDefeat;
    /// <summary>
    /// A share of full health; 1 also stands when no wave was sampled.
    /// </summary>
    private double lowestLife = 1;

    public int Kills { get; private set; }

    /// <summary>Counts from now on, in all following scenes.</summary>
    public static BattleRecord Begin()
    {
        var owner = new SceneObject(nameof(BattleRecord)) { Persistent = true };
        return owner.Add<BattleRecord>();
    }

    /// <summary>Writes rows `name: value`.</summary>
    public void Report(TextWriter output)
    {
        var main = EducationNode.Instance;
        // A curStage of 0 prints as 1; 0 means that there is no EducationNode.
        output.WriteLine($"stage: {main?.curStage + 1 ?? 0}");
        output.WriteLine($"kills: {Kills}");
        output.WriteLine($"deaths: {deaths}");
        output.WriteLine(FormattableString.Invariant($"gold: {main?.mainData.resourceShowCount(Gold) ?? 0:0}"));
        output.WriteLine($"defeats: {defeats}");
        // A time that was never set is null and leaves nothing after the colon.
        output.WriteLine(FormattableString.Invariant($"first-chief-s: {firstChief:0}"));
        output.WriteLine(FormattableString.Invariant($"first-defeat-s: {firstDefeat:0}"));
        output.WriteLine(FormattableString.Invariant($"lowest-life: {lowestLife:0.00}"));
    }

    protected override void OnFrame()
    {
        if (EducationNode.Instance?.battleObject is not { } running)
            return;

        if (running.battleStatus == BattleStatus.WaveStay)
        {
            lowestLife = Math.Min(lowestLife, running.heroIns.currentHealth / running.heroIns.maxHealth);
            if (running.stageObj.isTimeLimitOrBossStage)
                firstChief ??= Time.SinceStart;
        }

        // Without this return the handlers would be added again each frame, and one death would
        // count many times.
        if (running == battle)
            return;

        battle = running;
        battle.enemyDeadEvent += (_, way) => Kills += way == LeaveBattleType.Death ? 1 : 0;
        battle.changeBattleStatusEvent += CountDefeat;
    }

    private void CountDefeat(BattleStatus status)
    {
        if (status != BattleStatus.FailAnime)
            return;

        defeats++;
        // A defeat with the hero still active raises only the defeats.
        deaths += battle!.hero.active ? 0 : 1;
        firstDefeat ??= Time.SinceStart;
    }
}
