namespace Game.Battle;

/// <summary>How a foe that dug its way comes up again: earth flies, and there it stands.</summary>
/// <param name="throwUpEarth">Shows the earth.</param>
/// <param name="appear">The foe stands there.</param>
/// <param name="over">It can strike.</param>
public sealed class FoeSurfacing(Action throwUpEarth, Action appear, Action over)
{
    private const float EarthTime = 4 / 30f;
    private const float StandTime = 1 / 30f;

    private float _currentDelay;
    private float _delay;

    /// <summary>0 below the ground, 1 while earth flies, 2 above, 3 when it can strike.</summary>
    public int appearStatus { get; private set; }

    /// <param name="delay">Seconds until it comes.</param>
    public void start(float delay)
    {
        appearStatus = 0;
        _currentDelay = 0;
        _delay = delay;
    }

    public void update(float dt)
    {
        if (appearStatus == 3)
            return;

        _currentDelay += dt;
        if (_currentDelay < _delay)
            return;

        _currentDelay = 0;
        switch (++appearStatus)
        {
            case 1:
                _delay = EarthTime;
                throwUpEarth();
                break;
            case 2:
                _delay = StandTime;
                appear();
                break;
            case 3:
                over();
                break;
        }
    }
}
