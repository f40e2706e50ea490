namespace EquipmentUI;

/// <summary>The hero's whole attack or health, and a bar of what it is made of.</summary>
public sealed partial class HeroStrengthLabel : HeroPropertyText
{
    /// <summary>The properties by which each source feeds attack and health, in the order of the bar's parts.</summary>
    internal static readonly (string Attack, string? Health)[] Sources =
    [
        (BattleProperty.TrainingAttack, BattleProperty.TrainingHealth),
        (BattleProperty.EquipmentAttack, BattleProperty.EquipmentHealth),
        (BattleProperty.MindAttackRate, BattleProperty.MindHealthRate),
        (BattleProperty.BookAttackRate, BattleProperty.BookHealthRate),
        (BattleProperty.VanityAttack, BattleProperty.VanityHealth),
        (BattleProperty.WeaponExpAttack, null),
    ];

    protected override TextField Count => countLabel;

    protected override void Show(Hero hero)
    {
        base.Show(hero);
        var isAttack = propertyType == BattleProperty.Attack;
        var value = isAttack ? hero.ins.attackObj : hero.ins.healthObj.maxObj;

        // Rates count as what they add to the base. The independent rates multiply all parts alike, so they change no share.
        var whole = value.baseResult * value.baseRateResult;
        var room = (double)bar.Width;
        foreach (var (part, source) in bar.Children.Zip(Sources))
        {
            var key = isAttack ? source.Attack : source.Health;
            var amount = key == null ? 0 : hero.getProperty(key) * (key.EndsWith("Rate", StringComparison.Ordinal) ? value.baseResult : 1);
            part.Width = (float)Math.Clamp(whole > 0 ? bar.Width * amount / whole : 0, 0, room);
            room -= part.Width;
        }
    }
}
