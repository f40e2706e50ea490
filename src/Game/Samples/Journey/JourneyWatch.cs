using EducationUI;

namespace Game.Samples;

/// <summary>Writes the log of a journey: what opens and lights up, and what became of the hero's fights on the road.</summary>
internal sealed class JourneyWatch(JourneyLog log)
{
    /// <summary>Seconds between two looks at all badges.</summary>
    private const double BadgePause = 2;

    private double nextLookAtBadges;
    private (int Stage, int Resets) reached;
    private string scene = "";

    /// <summary>Whether he has lost this fight. Life or time that he buys may win it all the same.</summary>
    private bool isDefeat;

    /// <summary>The part of his health that he lacked at the worst moment of the stage.</summary>
    private double wounds;

    private static EducationNode Main => EducationNode.Instance!;

    /// <param name="seconds">Since the last call.</param>
    /// <returns>Whether the hero has just lost on the road: a defeat, or a chief who is not beaten in time, throws him back.</returns>
    public bool SeesDefeat(double seconds)
    {
        var fight = Main.battleObject;
        var isHimself = fight is { isNormalBattle: true, hero.tryUseType: TryUseType.None };
        var standstill = log.Standstill;
        log.Note(seconds, Main.mainData.chapterData!.maxStage + 1, isHimself ? StrengthOf(fight.hero) : 0);
        if (log.Standstill < standstill && standstill > TrialHabits.Restlessness)
            AutoPlayer.Trace?.Invoke(FormattableString.Invariant($"(progress after {standstill * 60:0} minutes)"));
        foreach (var window in UIRoot.Instance.Children.OfType<Window>())
            log.Windows.Add(window.GetType().Name);
        if (Time.SinceStart >= nextLookAtBadges)
        {
            nextLookAtBadges = Time.SinceStart + BadgePause;
            log.Look(Main.redPointManager.LitByThemselves);
        }

        return fight.isNormalBattle && FollowStage(fight);
    }

    private bool FollowStage(BattleObject fight)
    {
        var (stage, resets) = (Main.curStage, Main.mainData.resetCount);
        var isLost = stage < reached.Stage && resets == reached.Resets;
        if (stage >= reached.Stage && fight.canAttack)
            scene = Describe(fight);
        if (fight is { battleStatus: >= BattleStatus.FailAnime and <= BattleStatus.TimeOutRevive, hero.active: var stands } && !isDefeat)
        {
            isDefeat = true;
            log.Losses.Add((stage + 1, HasFallen: !stands));
        }

        if (isLost)
            NoteDefeat();
        else if (stage == reached.Stage + 1 && stage == Main.mainData.chapterData!.maxStage)
            NoteWin(stage);
        wounds = stage == reached.Stage ? Math.Max(wounds, 1 - LifeOf(fight.hero) / fight.hero.HealthKept) : 0;
        isDefeat &= reached == (stage, resets);
        reached = (stage, resets);
        return isLost;
    }

    /// <summary>Duration of the fight and the health of both sides, to see the cause of a defeat.</summary>
    private static string Describe(BattleObject fight)
    {
        var foes = Main.unitMgr.activeEnemies().OfType<Foe>().Select(static foe => $"{foe.foeConfig.id} {Life(foe)}");
        return $"after {fight.stageObj.currentTimeLimit:0} s, hero {Life(fight.hero)}, {string.Join(", ", foes)}";

        static string Life(HealthUnit unit) => $"{LifeOf(unit):0%}";
    }

    private static double LifeOf(HealthUnit unit) => unit.healthIns.currentHealth / unit.healthIns.maxHealth;

    /// <summary>The lasting part of the hero's attack and health, without his current weapon and temporary boosts.</summary>
    private static double StrengthOf(Hero hero) => Math.Sqrt(Lasting(hero.ins.attackObj) * Lasting(hero.ins.healthObj.maxObj));

    private static double Lasting(UnitPropertyObject value) => value.baseResult * value.baseRateResult;

    /// <summary>He has won a stage for the first time.</summary>
    private void NoteWin(int stage)
    {
        if (!isDefeat)
            log.Wins.Add((stage, wounds));
        var price = isDefeat ? "with life or time that he bought" : $"for {wounds:0%} of his health";
        if (stage % 10 == 0)
            AutoPlayer.Trace?.Invoke($"(chief of stage {stage} beaten {price}) {scene}");
    }

    private void NoteDefeat()
    {
        AutoPlayer.Trace?.Invoke($"(defeat) {scene}");
        log.Defeats = Math.Abs(reached.Stage - log.Wall) <= 10 ? log.Defeats + 1 : 1;
        log.Wall = reached.Stage;
    }
}
