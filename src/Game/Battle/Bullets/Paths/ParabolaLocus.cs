/*
 * Moves a unit along a parabola by elapsed time rather than by velocity. initialize reads the
 * points and the duration, and startWithUnit computes the curve from them; resetElapsed does both
 * again. Each fixedUpdate then places and turns the unit, and reports arrival near the checked
 * point or when the time is up.
 */
namespace Game.Battle;

/// <summary>A throw with a fixed duration, from its start over the vertex to its target.</summary>
public class ParabolaLocus : Locus
{
    private const float Near = 0.5f;

    private Vector2 _vertex;
    private Vector2 _checkTargetVec;
    private float _moveTime;
    private float _currentDelay;
    private ParabolaData arc = null!;

    protected Vector2 _startVec { get; private set; }

    protected Vector2 _targetVec { get; private set; }

    /// <summary>
    /// A subclass may end the arc elsewhere if RiseAt makes up the difference: for a throw from (0,
    /// 0) to (10, 4), the arc can end at (10, 0) and rise by 4 * time.
    /// </summary>
    protected virtual Vector2 ArcEnd => _targetVec;

    public override void initialize(Dictionary<string, object?>? parameters)
    {
        base.initialize(parameters);
        _currentDelay = 0;
        Read(parameters);
    }

    public override void resetElapsed(Dictionary<string, object?>? parameters)
    {
        base.resetElapsed(parameters);
        Read(parameters);
        Draw();
    }

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Draw();
    }

    public override void fixedUpdate(float dt)
    {
        _currentDelay += dt;
        var time = Math.Clamp(_currentDelay / _moveTime, 0, 1);
        var x = _startVec.X + (_targetVec.X - _startVec.X) * time;
        unit.setBodyPosition(new Vector2(x, arc.a * x * x + arc.b * x + arc.c + RiseAt(time)));
        var slope = MathF.Atan(Vector2Convert.getParabolaSlope(arc.a, arc.b, x));
        // Atan only covers rightward directions, so a throw to the left adds half a turn: 45°
        // becomes 225°.
        unit.fixAngle(_targetVec.X < _startVec.X ? slope + MathF.PI : slope);
        if (IsNearCheckedTarget() || _currentDelay >= _moveTime)
            unit.arriveTarget(this);
    }

    /// <summary>How far the path lies above its arc at a time.</summary>
    protected virtual float RiseAt(float time) => 0;

    private void Read(Dictionary<string, object?>? parameters)
    {
        // Path data wins over the parameters even where its values are zero.
        _startVec = data?.startVec ?? Point("startVec");
        _targetVec = data?.targetVec ?? Point("targetVec");
        _vertex = data?.vertex ?? Point("vertex");
        _moveTime = data?.moveTime ?? parameters.floatValue("moveTime");
        _checkTargetVec = Point("checkTargetVec");

        Vector2 Point(string key) => parameters?.GetValueOrDefault(key) is Vector2 point ? point : Vector2.Zero;
    }

    private void Draw() => arc = Vector2Convert.getParabolaConfig(_vertex, _startVec, ArcEnd);

    private bool IsNearCheckedTarget()
    {
        var off = Vector2.Abs(unit.bodyCenter - _checkTargetVec);
        // Zero means that no point is checked, and only the time ends the throw.
        return _checkTargetVec != Vector2.Zero && off.X <= Near && off.Y <= Near;
    }
}
