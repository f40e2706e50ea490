namespace Game.Battle;

/// <summary>Every cast aims anew at the foe with the most health, and its bullets hold nobody in place.</summary>
public class EquipmentSkill120501 : EquipmentSkill15007
{
    public override void updateCurrTargetVec() => AimAt(FindTarget());

    public override void updateNextTargetVec() { }

    protected override float LockTime(BulletConfig con) => 0;
}

public sealed class EquipmentSkill120502 : EquipmentSkill120501;

public sealed class EquipmentSkill120503 : EquipmentSkill120501;
