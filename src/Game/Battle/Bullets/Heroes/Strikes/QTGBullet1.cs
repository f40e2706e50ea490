/*
 * One pillar does the damage while others rise around it, one at a time, on an ellipse. Place
 * queues their positions, popExtraParts sets the clock to the ring's pace, and each OnPlayed takes
 * one position until none is left. The bullet has to outlive the ring, since its enableUpdate is
 * what drives the other pillars.
 */
namespace Game.Battle;

/// <summary>A pillar that is followed by a ring of others. Those are for show: the first one does all the damage.</summary>
public sealed class QTGBullet1 : AreaStrikeBullet
{
    private readonly List<QTGBulletObject> _bulletObj = [];
    private readonly Queue<Vector2> places = [];

    public override string zLayer => SortingLayer.Unit;

    protected override string Anime => QTGBulletObject.RandomRise();

    public override bool checkContactUnit(Unit unit) => InBand(unit.groundCenter) && base.checkContactUnit(unit);

    /// <summary>
    /// Needs a waiting place, since Dequeue throws on an empty queue; OnPlayed checks the count
    /// first.
    /// </summary>
    public void createBulletObj()
    {
        var pillar = new QTGBulletObject { unit = this, instanceData = instanceData, pos = places.Dequeue() };
        pillar.start();
        _bulletObj.Add(pillar);
    }

    protected override void Place()
    {
        DrawOn(zLayer, sorted: true);
        AddFigure(QTGBulletObject.Ground, SortingLayer.GroundEffect)?.setAnimation("skilldown1", false);
        var middle = footCenter with { Y = battleObject.edge.moveRect.Center.Y };
        var halfAxes = new Vector2(0.45f * size.X, 0.5f * (size.Y - 1));
        var first = FloatConvert.toCCRandomMINUS11(MathF.PI);
        // The damaging pillar counts towards bulletCount: 7 gives six others, 60 degrees of angle
        // apart from a random start, and 1 leaves the queue empty.
        var count = bulletConfig.bulletCount - 1;
        for (var i = 0; i < count; i++)
            places.Enqueue(middle + halfAxes * FloatConvert.toV2(first + MathF.Tau * i / count));
    }

    protected override void popExtraParts()
    {
        base.popExtraParts();
        // Replaces the animation's length, which the base call has just put on the clock. It must
        // follow that call, because Place fills the queue there.
        Clock.Start(bulletConfig.bulletInterval * (places.Count > 0 ? 1 : 2));
    }

    protected override void enableUpdate(float dt)
    {
        foreach (var pillar in _bulletObj)
            pillar.update(dt);
        // Done after the loop, as removing from a list while it is enumerated throws, and before
        // the base update, so that OnPlayed sees the current count.
        _bulletObj.RemoveAll(static pillar => pillar.deleteLater);
        base.enableUpdate(dt);
    }

    protected override void OnPlayed()
    {
        if (places.Count > 0)
        {
            createBulletObj();
            Clock.Start(bulletConfig.bulletInterval);
        }
        else if (_bulletObj.Count == 0)
        {
            deleteDirty();
        }
    }

    protected override void OnStrike()
    {
        base.OnStrike();
        TapticEngine.TriggerLight();
        INodeAction.runDeadWeakShakeAction2(battleNode);
    }

    protected override void pushExtraParts(bool dispose)
    {
        // The pillars' main figures hang on the parent node, so they would stay behind if the
        // bullet were removed before the ring has finished.
        foreach (var pillar in _bulletObj)
            pillar.stop();
        _bulletObj.Clear();
        base.pushExtraParts(dispose);
    }
}
