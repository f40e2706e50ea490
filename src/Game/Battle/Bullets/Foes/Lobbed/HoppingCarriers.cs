/*
 * Adds a short hop between the throw and the rest on the ground. arriveTarget moves the status on
 * after the throw and again after the hop, and the base class handles the marking and the release.
 * The derived classes change only the fuse time, the hop's height, the figure or the handling of
 * an earlier mark.
 */
namespace Game.Battle;

/// <summary>Is thrown, hops on by the <c>offset</c> of its row, lies there and goes off.</summary>
public class Foe10Bullet : CarrierBullet
{
    private const float HopSecondsPerUnit = 0.25f;

    protected override float FuseTime => WarningTime;

    protected virtual float HopHeight => 0.5f;

    public override void arriveTarget()
    {
        base.arriveTarget();
        // Follows the order of CarrierStatus: Parabola, Parabola2, Stay. A bullet that is no
        // longer active after the base call must not go on.
        if (active && status is CarrierStatus.Parabola or CarrierStatus.Parabola2)
            status++;
    }

    protected override void EnterPhase(CarrierStatus phase)
    {
        // Must come first, because the base removes the running locus and would otherwise remove
        // the new hop.
        base.EnterPhase(phase);
        if (phase == CarrierStatus.Parabola2)
            Hop();
    }

    private void Hop()
    {
        var hop = new LocusData { speed = 1, deleteType = BulletDeleteType.rearchTarget, startVec = bodyCenter };
        // The hop goes on in the direction of the throw. Without a locus in the shot it counts as
        // thrown to the right.
        var wentLeft = instanceData.locus is { } thrown && thrown.startVec.X > thrown.targetVec.X;
        var way = Math.Clamp(wentLeft ? -bulletConfig.offset : bulletConfig.offset, -hop.moveRange, hop.moveRange);
        if (way == 0) // an arc needs some width
        {
            status = CarrierStatus.Stay;
            return;
        }

        // For an offset of 2 and a throw to the left, way is -2 if moveRange allows it: the hop
        // ends 2 to the left, has its vertex 1 to the left and HopHeight up, and takes 0.5
        // seconds.
        hop.targetVec = hop.startVec + new Vector2(way, 0);
        hop.vertex = hop.startVec + new Vector2(way / 2, HopHeight);
        hop.moveTime = MathF.Abs(way) * HopSecondsPerUnit;
        startLocus(nameof(Parabola2Locus), hop);
    }
}

public sealed class Foe11Bullet : Foe10Bullet
{
    protected override float FuseTime => bulletConfig.warningTime;

    protected override float HopHeight => 0.25f;
}

/// <summary>When it lands, its own mark replaces the one that the attack passed in the shot.</summary>
public class Foe99Bullet : Foe10Bullet
{
    protected override float FuseTime => bulletConfig.warningTime;

    protected override void Settle()
    {
        instanceData.warningObj?.stop();
        instanceData.warningObj = null;
        base.Settle();
    }
}

public sealed class Foe70Bullet : Foe99Bullet
{
    protected override void popNode()
    {
        base.popNode();
        // Sorts the figure from the start, not only once it has settled.
        SortFigure();
        sa?.scale = 0.7f;
    }
}
