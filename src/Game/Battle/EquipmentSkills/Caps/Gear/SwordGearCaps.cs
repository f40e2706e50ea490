namespace Game.Battle;

// The caps of the sword sets. The digits of an id: 1, slot, stars, twice the school's number, variant.

/// <summary>
/// Raises the number of signs that the hero leaves by strikes, or by dodges. A subclass may raise a property too.
/// </summary>
/// <param name="source"><see cref="SignSource.Atk"/> or <see cref="SignSource.Dodge"/>.</param>
public abstract class SignRateCap(SignSource source, string property = "") : EquipmentCapByARate(property)
{
    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        if (source == SignSource.Atk)
            Scope.Listen(hero, it => it.updateSignByAtkAction += Raise);
        else
            Scope.Listen(hero, it => it.updateSignByDodgeAction += Raise);
    }

    private void Raise(SignCountObject signs) => signs.rate += cap.actualMul;
}

/// <summary>While the hero stands in a danger mark, every few strikes leave more signs.</summary>
public class EquipmentCap11440 : EquipmentCapBySwordNormalAttackCap3
{
    public override float probability => 1;

    public override int maxCount => cap.actualCount;
}

public sealed class EquipmentCap11240 : EquipmentCap11440;

public sealed class EquipmentCap11340 : EquipmentCap11440;

public class EquipmentCap11441() : SignRateCap(SignSource.Dodge, BattleProperty.HealthRate)
{
    public override bool isExtraRate => true;
}

public sealed class EquipmentCap11241 : EquipmentCap11441;

public sealed class EquipmentCap11341 : EquipmentCap11441;

public sealed class EquipmentCap11242 : EquipmentCapByTotalHealthRate;

public sealed class EquipmentCap11342 : EquipmentCapByTotalHealthRate;

public sealed class EquipmentCap12242 : EquipmentCapByTotalHealthRate;

public sealed class EquipmentCap12342 : EquipmentCapByTotalHealthRate;

/// <summary>A chance that a strike leaves more signs.</summary>
public class EquipmentCap12440 : SignEchoCap
{
    public override float signRate => cap.actualMul;

    public override void hurtStartEvent(UnitHurtParameters ps) => TryToMark(ps);

    protected override bool Marks(UnitHurtParameters ps) => IsLuckyStrike(ps);
}

public sealed class EquipmentCap12240 : EquipmentCap12440;

public sealed class EquipmentCap12340 : EquipmentCap12440;

/// <summary>More dodges and more health.</summary>
public class EquipmentCap12441 : EquipmentCapByDodge1
{
    private PropertyShare Health => field ??= new(this);

    public override void addProperty()
    {
        base.addProperty();
        Health.Give(currentPropertyType == null ? null : BattleProperty.HealthRate, cap.actualARate1, asExtraRate: true);
    }

    public override void removeProperty()
    {
        Health.Withdraw();
        base.removeProperty();
    }
}

public sealed class EquipmentCap12241 : EquipmentCap12441;

public sealed class EquipmentCap12341 : EquipmentCap12441;

public class EquipmentCap13440() : SignRateCap(SignSource.Atk, BattleProperty.SwordSkill3DamageRate);

public sealed class EquipmentCap13240 : EquipmentCap13440;

public sealed class EquipmentCap13340 : EquipmentCap13440;

public class EquipmentCap13441() : SignRateCap(SignSource.Dodge, BattleProperty.SwordSkill3DamageRate);

public sealed class EquipmentCap13241 : EquipmentCap13441;

public sealed class EquipmentCap13341 : EquipmentCap13441;

public class EquipmentCap14440() : SignRateCap(SignSource.Atk);

public sealed class EquipmentCap14240 : EquipmentCap14440;

public sealed class EquipmentCap14340 : EquipmentCap14440;

public class EquipmentCap14441() : SignRateCap(SignSource.Dodge);

public sealed class EquipmentCap14241 : EquipmentCap14441;

public sealed class EquipmentCap14341 : EquipmentCap14441;
