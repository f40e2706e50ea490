namespace Game.Battle;

/// <summary>A weaker copy of the hero fights beside him. If it has died, the next wave brings a new one.</summary>
public sealed class BookSkill32 : BookSkill
{
    public HealthUnit? mirrorUnit { get; private set; }

    public override void BattleObject_waveStartEvent()
    {
        if (!hero.isNormal || mirrorUnit != null)
            return;

        mirrorUnit = hero.createMirror(new HealthUnitMirrorParameters
        {
            category = HealthUnitCategory.AI,
            pos = hero.footCenter + FloatConvert.toV2(FloatConvert.toCCRandom01(MathF.Tau)),
            propertyRate = bookData.finalRate,
        }) as HealthUnit;
        if (mirrorUnit == null)
            return;

        battleObject.addFoeTarget(mirrorUnit);
        mirrorUnit.pushAction += Forget;
    }

    public override void stop(bool dispose)
    {
        if (mirrorUnit != null)
            Forget(mirrorUnit);
        base.stop(dispose);
    }

    private void Forget(Unit copy)
    {
        copy.pushAction -= Forget;
        mirrorUnit = null;
    }
}
