/*
 * Turns a hero's battle values into five localized lines, in the order attack, health, dodge,
 * critical chance and critical damage, and puts each into a label. The lines are worked out when
 * reload is called, so a later change of the hero needs another reload. Dodge is the larger of the
 * hero's dodge and his minimum: 0.05 with a minimum of 0.1 shows as 0.1.
 */
namespace TrialUI;

/// <summary>The hero's five current battle values.</summary>
public partial class TrialTechBookInfoAttributeNode
{
    /// <param name="forBuffs">Runs with buffs have another text for critical hits, and ignore their lower limit.</param>
    public static string[] AttributesOf(Hero hero, bool forBuffs = false) =>
    [
        LocalizedUtils.Format("攻击力:[color=#ffa336]{0}[/color]", ObjectConvert.toMPLString(hero.ins.attack)),
        LocalizedUtils.Format("生命值:[color=#ffa336]{0}[/color]", ObjectConvert.toMPLString(hero.ins.maxHealth)),
        LocalizedUtils.Format("闪避率:[color=#ffa336]{0}[/color]", FloatConvert.rateString(Math.Max(hero.minDodge, hero.dodge))),
        forBuffs
            ? LocalizedUtils.Format("会心率:[color=#ffa336]{0}[/color]", LongConvert.rateString(hero.critChance))
            : LocalizedUtils.Format("暴击率:[color=#ffa336]{0}[/color]", LongConvert.rateString(hero.finalCritChance)),
        forBuffs
            ? LocalizedUtils.Format("会心伤害:[color=#ffa336]{0}[/color]", LongConvert.rateString(hero.critDamageRate))
            : LocalizedUtils.Format("暴击伤害:[color=#ffa336]{0}[/color]", LongConvert.rateString(hero.critDamageRate)),
    ];

    public void reload(Hero hero, bool forBuffs) =>
        list.Fill(AttributesOf(hero, forBuffs), static (Label label, string line) => label.Text = line);
}
