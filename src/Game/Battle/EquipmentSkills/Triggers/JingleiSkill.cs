namespace Game.Battle;

/// <summary>
/// A thunder skill. It knows on which half of the field the hero stands, and tells the thunder ability when it has fired.
/// </summary>
public partial class JingleiSkill : EquipmentSkillByOnce
{
    public float middleX { get; private set; }

    /// <summary>Seconds until the thunder ability answers.</summary>
    public virtual float extraEffectDelay => 1.5f;

    public bool inLeftArea => hero.xy.X < middleX;

    public RoomSceneObject4? roomSceneObject => battleObject.room?.getSceneObject("eft_bg_4") as RoomSceneObject4;

    /// <summary>The sum of the shots' rates, filled by <see cref="triggerNormalEffect"/>.</summary>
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
