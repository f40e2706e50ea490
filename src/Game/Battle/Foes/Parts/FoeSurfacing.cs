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

    /// <summary>One of <see cref="FoeDigAppearStatus"/>.</summary>
    public int appearStatus { get; private set; }

    /// <param name="delay">Seconds until it comes.</param>
    public void start(float delay)
    {
        appearStatus = FoeDigAppearStatus.None;
        _currentDelay = 0;
        _delay = delay;
    }

    public void update(float dt)
    {
        if (appearStatus == FoeDigAppearStatus.Over)
            return;

        _currentDelay += dt;
        if (_currentDelay < _delay)
            return;

        _currentDelay = 0;
        switch (++appearStatus)
        {
            case FoeDigAppearStatus.Prepare:
                _delay = EarthTime;
                throwUpEarth();
                break;
            case FoeDigAppearStatus.Stay:
                _delay = StandTime;
                appear();
                break;
            case FoeDigAppearStatus.Over:
                over();
                break;
        }
    }
}

public static class FoeDigAppearStatus
{
    /// <summary>Below the ground.</summary>
    public const int None = 0;

    /// <summary>Earth flies.</summary>
    public const int Prepare = 1;

    /// <summary>Above the ground.</summary>
    public const int Stay = 2;

    /// <summary>It can strike.</summary>
    public const int Over = 3;
}
