using System.Runtime.CompilerServices;

namespace Game.Battle;

/// <summary>What a foe does between its attacks, a walk or a pause. Meanwhile it keeps a distance from its target.</summary>
public abstract class FoeBaseSpacing : FoeBaseState
{
    /// <summary>The distance that the foe keeps from its target.</summary>
    public float range { get; protected set; }

    /// <summary>The foe stays within the field's height when it backs away.</summary>
    public virtual bool resetDirection => true;

    protected FoeRelativeDistance Distance => field ??= new FoeRelativeDistance(enemy);

    /// <summary>The distance of foes that don't change it with their number.</summary>
    protected abstract float FixedRange { get; }

    public virtual void changeRangeAction(FoeRangeConfig? con, int count) =>
        range = con == null ? FixedRange : Math.Max(con.minRange, enemyData.moveRange - con.changeRange * enemy.changeRangeCount);

    /// <summary>Enters another phase when the distance to the target asks for it.</summary>
    /// <param name="stays">The foe never backs away.</param>
    /// <param name="phases">The phase for each <see cref="FoeRelativeType"/>.</param>
    /// <returns>Whether the current phase goes on.</returns>
    protected bool Keeps<T>(FoeRelativeType now, Unit target, bool stays, T[] phases) where T : struct, Enum
    {
        var next = Distance.Next(now, target, range, stays);
        if (next != now)
            baseStatus = Unsafe.BitCast<T, int>(phases[(int)next]);
        return next == now;
    }
}
