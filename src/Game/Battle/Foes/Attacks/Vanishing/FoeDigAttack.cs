namespace Game.Battle;

/// <summary>Winds up below the ground, then comes up and strikes.</summary>
public class FoeDigAttack : FoeBaseDigAttack
{
    public override void runPrepareAction()
    {
        base.runPrepareAction();
        Surfacing.start(Clock.Length);
    }

    public override void updatePrepareAction(float dt) => Surfacing.update(dt);

    protected override void OnSurface() => status = FoeAttackStatus.Stay;
}
