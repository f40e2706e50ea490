namespace Game.Battle;

/// <summary>A series that hits the foes in turn, the nearest first.</summary>
public class EquipmentSkill130301 : EquipmentSkillByMore
{
    private readonly FoesInTurn _foes = new();

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        _effectDelay = 0.5f;
    }

    public override void triggerEffectStart()
    {
        base.triggerEffectStart();
        _foes.StartOver();
    }

    public override void triggerEffect() => _foes.ShootAtNext(this);
}

public sealed class EquipmentSkill130302 : EquipmentSkill130301;
