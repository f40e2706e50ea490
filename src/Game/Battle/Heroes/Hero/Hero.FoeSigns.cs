namespace Game.Battle;

/// <summary>The signs that the hero leaves on foes. His properties and skills raise their number.</summary>
public partial class Hero
{
    /// <summary>
    /// Called when the hero leaves signs on a unit: their number before and after all bonuses, and the <see cref="SignSource"/>.
    /// </summary>
    public Action<HealthUnit, int, int, SignSource>? addSignToUnitAction { get; set; }

    public Action<HealthUnit>? addSignToUnitByOtherSkillAction { get; set; }

    public Action<SignCountObject>? updateSignByAtkAction { get; set; }

    public Action<SignCountObject>? updateSignBySkillAction { get; set; }

    public Action<SignCountObject>? updateSignByDodgeAction { get; set; }

    public void addSignToUnit(HealthUnit? u, int count, SignSource source = SignSource.None, bool invokeAction = true, int animeLevel = 0)
    {
        if (u == null)
            return;

        var final = source switch
        {
            SignSource.Atk => Raised(signExtraRateByAtk, independentSignExtraRateByAtk, updateSignByAtkAction),
            SignSource.EquipmentSkill => Raised(signExtraRateBySkill, independentSignExtraRateBySkill, updateSignBySkillAction),
            SignSource.Dodge => Raised(0, independentSignExtraRateByDodge, updateSignByDodgeAction),
            _ => count,
        };
        u.addSign(count, final, source, animeLevel);
        if (invokeAction)
            addSignToUnitAction?.Invoke(u, count, final, source);

        int Raised(double extraRate, double independentRate, Action<SignCountObject>? listeners)
        {
            var more = new SignCountObject { rate = 1 + extraRate };
            listeners?.Invoke(more);
            return SignCountObject.RoundUp((1 + independentRate + independentSignExtraRate) * (more.rate * (count + more.count)));
        }
    }
}
