namespace Game.Samples;

/// <summary>How it notes what became of its fights.</summary>
public sealed partial class AutoPlayer
{
    /// <summary>Seconds between two looks at all badges.</summary>
    private const double BadgePause = 2;

    private void Watch()
    {
        var seconds = Time.SinceStart - lastLook;
        lastLook += seconds;
        var inTrial = !Main.battleObject.isNormalBattle;
        if (UIRoot.Instance.TopWindow != null || Main.uiNode.type.SelectedIndex > 0)
            looked += seconds;
        else
            fought += seconds;
        var isHimself = Main.battleObject is { isNormalBattle: true, hero.tryUseType: TryUseType.None };
        var standstill = log.Standstill;
        log.Note(seconds, Main.mainData.chapterData!.maxStage + 1, isHimself ? StrengthOf(Main.battleObject.hero) : 0);
        if (log.Standstill < standstill && standstill > TrialHabits.Restlessness)
            Trace?.Invoke(FormattableString.Invariant($"(progress after {standstill * 60:0} minutes)"));
        foreach (var window in UIRoot.Instance.Children.OfType<Window>())
            log.Windows.Add(window.GetType().Name);
        if (lastLook >= nextLookAtBadges)
        {
            nextLookAtBadges = lastLook + BadgePause;
            log.Look(Main.redPointManager.LitByThemselves);
        }

        trials.Pass(seconds, inTrial);
        if (!inTrial)
            NoteFight();
    }

    /// <summary>What a stage cost him when he won it for the first time. A defeat, or a chief that is not beaten in time, throws him back.</summary>
    private void NoteFight()
    {
        var (stage, resets) = (Main.curStage, Main.mainData.resetCount);
        if (stage >= reached.Stage && Main.battleObject.canAttack)
            scene = Scene();
        if (Main.battleObject is { battleStatus: BattleStatus.FailAnime, hero.active: var stands })
            hasFallen = !stands;
        if (stage == reached.Stage)
            wounds = Math.Max(wounds, 1 - LifeOf(Main.battleObject.hero));
        else if (stage == reached.Stage + 1 && stage == Main.mainData.chapterData!.maxStage)
            NoteWin(stage);
        if (stage != reached.Stage)
            wounds = 0;
        if (stage < reached.Stage && resets == reached.Resets)
        {
            Trace?.Invoke($"(defeat) {scene}");
            log.Losses.Add((reached.Stage + 1, hasFallen));
            log.Defeats = Math.Abs(reached.Stage - log.Wall) <= 10 ? log.Defeats + 1 : 1;
            log.Wall = reached.Stage;

            // After this, everything that makes the hero stronger is tried again.
            (fought, tab, hasTrained, hasRunErrand) = (FightSeconds, 0, false, false);
            visits.Clear();
        }

        if (resets != reached.Resets)
            trials.BeginAnew();
        reached = (stage, resets);
    }

    private void NoteWin(int stage)
    {
        log.Wins.Add((stage, wounds));
        if (stage % 10 == 0)
            Trace?.Invoke($"(chief of stage {stage} beaten for {wounds:0%} of his health) {scene}");
    }

    /// <summary>Duration of the fight and the health of both sides, to see the cause of a defeat.</summary>
    private static string Scene()
    {
        var fight = Main.battleObject;
        var foes = Main.unitMgr.activeEnemies().OfType<Foe>().Select(static foe => $"{foe.foeConfig.id} {Life(foe)}");
        return $"after {fight.stageObj.currentTimeLimit:0} s, hero {Life(fight.hero)}, {string.Join(", ", foes)}";

        static string Life(HealthUnit unit) => $"{LifeOf(unit):0%}";
    }

    private static double LifeOf(HealthUnit unit) => unit.healthIns.currentHealth / unit.healthIns.maxHealth;

    /// <summary>The lasting part of the hero's attack and health, without his current weapon and temporary boosts.</summary>
    private static double StrengthOf(Hero hero) => Math.Sqrt(Lasting(hero.ins.attackObj) * Lasting(hero.ins.healthObj.maxObj));

    private static double Lasting(UnitPropertyObject value) => value.baseResult * value.baseRateResult;
}
