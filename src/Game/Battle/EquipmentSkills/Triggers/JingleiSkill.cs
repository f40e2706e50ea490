namespace Game.Battle;

/// <summary>A thunder skill. It knows on which half of the field the hero stands, and tells the thunder ability when it fired.</summary>
public class JingleiSkill : EquipmentSkillByOnce
{
    public float middleX { get; private set; }

    /// <summary>Seconds.</summary>
    public virtual float extraEffectDelay => 1.5f;

    public bool inLeftArea => hero.xy.X < middleX;

    public bool inRightArea => !inLeftArea;

    public RoomSceneObject4? roomSceneObject => battleObject.room?.getSceneObject("eft_bg_4") as RoomSceneObject4;

    /// <summary>The normal effect adds the rates of its shots.</summary>
    protected double finalAttackRate { get; set; }

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        middleX = battleObject.edge.moveRect.Center.X;
    }

    public override void triggerEffect()
    {
        base.triggerEffect();
        finalAttackRate = 0;
        triggerNormalEffect();
        hero.triggerJLSkillEvent?.Invoke(finalAttackRate, extraEffectDelay, skillOrder);
    }

    public virtual void triggerNormalEffect() { }
}
