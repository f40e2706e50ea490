using Game.Core;

namespace Game.Battle.Bullets;

/// <summary>A strike: it reaches whoever the hit boxes of its unit's figure touch. What that means is up to the unit that strikes.</summary>
// TODO: bullets - strikes of foes
public partial class MeleeBullet : Bullet
{
    private float elapsed;

    private BulletInstanceData Data => (BulletInstanceData)config!["instanceData"]!;

    public override string unitType => Data.basic.unitType;

    public override UnitLayer originLayer => Data.basic.originLayer;

    public override UI.CCNode parentNode => Data.basic.parentNode;

    public override bool needSkeletonIgnoreBody => true;

    public override Unit sourceUnit => Data.sourceUnit ?? this;

    public void beginContactWithFoe(Contact2D contact)
    {
        if (activeSelf && contact.otherUnit is { assailable: true } reached)
            (sourceUnit as HealthUnit)?.triggerTargetDamageByMeleeBullet(reached);
    }

    protected override void prepareCreate()
    {
        base.prepareCreate();
        bodyType = Engine.Collision.BodyKind.Dynamic; // who stands still is touched only by those who could move
    }

    protected override void popExtraParts()
    {
        base.popExtraParts();
        elapsed = 0;
        skeletonBody.addGroup(Data.boxSa);
    }

    protected override void pushExtraParts(bool dispose)
    {
        skeletonBody.removeGroup(Data.boxSa);
        base.pushExtraParts(dispose);
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        elapsed += dt;
        if (elapsed >= Data.duration)
            deleteDirty();
    }
}
