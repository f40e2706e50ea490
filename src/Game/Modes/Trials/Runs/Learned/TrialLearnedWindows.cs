/*
 * Shows the hero's current values beside a list of what he has picked up in a run: techs,
 * abilities or buffs. The generic base does the work once, in OnInit: it takes the picks from
 * PicksOf, lets Show draw each one in a cell, and falls back on EmptyText when there are none. A
 * subclass therefore supplies only its text, its source on the hero and the fitting reload of the
 * cell.
 */
using TrialUI;

namespace Game.Modes;

/// <summary>The hero's values and his choices in this run, opened from a choice.</summary>
public abstract class TrialLearnedWindow<TPick> : BattleWindow<TrialTechBookInfoMainNode, TrialTechBookInfoNode>
{
    public override BattleWindowPauseType pauseType => BattleWindowPauseType.Always;

    protected abstract string EmptyText { get; }

    protected override void OnInit()
    {
        base.OnInit();
        EndWithRun();
        // Without a hero the window still opens, but its values, its list and its empty page stay
        // as they were created.
        if (hero is not { } fighter)
            return;

        // Copied to a list because the picks are gone through for the cells and counted again for
        // the empty page.
        var picks = PicksOf(fighter.ins).ToList();
        // The type argument decides the wording of the values: only a window over BuffData asks
        // for the texts of runs with buffs.
        viewNode.attributeNode.reload(fighter, forBuffs: typeof(TPick) == typeof(BuffData));
        viewNode.list.Fill<TrialTechBookInfoCellNode, TPick>(picks, Show);
        (viewNode.isEmpty.SelectedIndex, viewNode.blankLabel.Text) = (picks.Count == 0 ? 1 : 0, EmptyText);
    }

    protected abstract IEnumerable<TPick> PicksOf(HeroIns hero);

    protected abstract void Show(TrialTechBookInfoCellNode cell, TPick pick);
}

public sealed class TrialTechBookInfoWindow : TrialLearnedWindow<TechData>
{
    protected override string EmptyText => LocalizedUtils.StringForKey("暂未学习普攻型秘籍");

    protected override IEnumerable<TechData> PicksOf(HeroIns hero) => hero.techInsList.Select(static tech => tech.data);

    protected override void Show(TrialTechBookInfoCellNode cell, TechData pick) => cell.reload(pick);
}

public sealed class TrialAbilityInfoWindow : TrialLearnedWindow<AbilityData>
{
    protected override string EmptyText => LocalizedUtils.StringForKey("暂未学习能力");

    protected override IEnumerable<AbilityData> PicksOf(HeroIns hero) => hero.abilityInsList.Select(static ability => ability.data);

    protected override void Show(TrialTechBookInfoCellNode cell, AbilityData pick) => cell.reload(pick);
}

public sealed class TrialBuffInfoWindow : TrialLearnedWindow<BuffData>
{
    protected override string EmptyText => LocalizedUtils.StringForKey("暂未学习秘籍");

    protected override IEnumerable<BuffData> PicksOf(HeroIns hero) => hero.buffInsList.Select(static buff => buff.data);

    protected override void Show(TrialTechBookInfoCellNode cell, BuffData pick) => cell.reload(pick);
}
