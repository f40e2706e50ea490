namespace Game.Battle;

/// <summary>A throw with a symmetrical arc, tilted so that it ends at a target that lies higher or lower.</summary>
public class Parabola2Locus : ParabolaLocus
{
    protected override Vector2 ArcEnd => new(_targetVec.X, _startVec.Y);

    protected override float RiseAt(float time) => time * (_targetVec.Y - _startVec.Y);
}
