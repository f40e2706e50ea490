/*
 * Raises the hero's attack from the start of a wave to its end, and calls changeHealth whenever
 * one of the first three weapon skills starts. The base class gets the share of health to keep and
 * the ritual's figure from here.
 */
namespace Game.Battle;

/// <summary>A ritual takes most of the hero's health; during every wave he has more attack.</summary>
public sealed class EquipmentAbility320 : EquipmentAbilityBySacrifice
{
    protected override float HealthKept => Config.rate;

    protected override string RitualFigure => "eft_skill_89";

    protected override bool CutsAtStart => animeStatus != SacrificeStatus.None;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        // With the ritual status already set, the attack comes at once instead of at the next wave
        // start.
        if (animeStatus != SacrificeStatus.None)
            addProperty();
    }

    public override void skillStartEvent(EquipmentSkill skill)
    {
        if (skill.skillOrder is >= 1 and <= 3)
            changeHealth();
    }

    public override void BattleObject_waveStartEvent() => addProperty();

    public override void BattleObject_waveOverEvent() => removeProperty();

    private void addProperty() => SetShare(BattleProperty.IndependentAttackRate, Config.mul);

    private void removeProperty() => SetShare(BattleProperty.IndependentAttackRate, 0);
}
