/*
 * Gives a hero the attack and health rates of one set if its reward is claimed. startWithUnit
 * applies them and stop takes them back, both through Give, which keeps in existSkill whether they
 * are applied.
 */
namespace Game.Meta;

/// <summary>A complete set of stickers in battle: raises the hero's attack and health.</summary>
public sealed class StickerIns : IHeroGain
{
    public Hero hero { get; private set; } = null!;

    public StickerSetData data { get; private set; } = null!;

    public bool existSkill { get; private set; }

    /// <summary>
    /// The set's id keeps the bonuses of several sets on one hero apart.
    /// </summary>
    public string key => $"stickerSet{data.id}";

    public void startWithUnit(Hero hero, StickerSetData data)
    {
        (this.hero, this.data, existSkill) = (hero, data, false);
        // The claim is read here only, so a set claimed later needs another start.
        Give(data.isClaimed);
    }

    public void stop() => Give(false);

    private void Give(bool give)
    {
        if (existSkill == give)
            return;

        existSkill = give;
        // Taking the bonus back means writing 0 under the same key.
        var (attack, health) = give ? (data.config.attackRate, data.config.healthRate) : (0, 0);
        hero.setPropertyValue(BattleProperty.StickerAttackRate, key, attack, source: BattlePropertySource.Education);
        hero.setPropertyValue(BattleProperty.StickerHealthRate, key, health, source: BattlePropertySource.Education);
        hero.setPowerDirty();
    }
}
