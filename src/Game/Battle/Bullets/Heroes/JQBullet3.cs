namespace Game.Battle;

/// <summary>Cuts forwards, backwards and forwards again.</summary>
public class JQBullet3 : JQBullet
{
    private const float Width = 9.6f;

    private int _currentCount;
    private Vector2 _stopXY;

    public override void runStay()
    {
        base.runStay();
        _stopXY = xy + new Vector2(Width * scaleX, 0);
    }

    public override void runOver()
    {
        if (_currentCount > 1)
        {
            base.runOver();
            return;
        }

        _currentCount++;
        xy = _stopXY;
        Face(MathF.PI * _currentCount);
        status = 0;
    }

    protected override void popExtraParts()
    {
        _currentCount = 0;
        base.popExtraParts();
        _stopXY = xy + new Vector2(Width * scaleX, 0); // the direction, which is in scaleX, is set only now
    }
}
