namespace Game.Battle;

/// <summary>How a foe comes out of the ground: earth flies up, and then the foe stands there.</summary>
/// <param name="throwUpEarth">Called to show the earth.</param>
/// <param name="appear">Called when the foe stands above the ground.</param>
/// <param name="over">Called when the foe can strike.</param>
public sealed class FoeSurfacing(Action throwUpEarth, Action appear, Action over)
{
    private const float EarthTime = 4 / 30f;
    private const float StandTime = 1 / 30f;

    private readonly PhaseClock timer = new();

    public FoeDigAppearStatus appearStatus { get; private set; }

    /// <param name="delay">Seconds until the earth flies up.</param>
    public void start(float delay)
    {
        appearStatus = FoeDigAppearStatus.None;
        timer.Start(delay);
    }

    public void update(float dt)
    {
        if (appearStatus == FoeDigAppearStatus.Over)
            return;

        if (!timer.Passed(dt))
            return;

        switch (++appearStatus)
        {
            case FoeDigAppearStatus.Prepare:
                timer.Start(EarthTime);
                throwUpEarth();
                break;
            case FoeDigAppearStatus.Stay:
                timer.Start(StandTime);
                appear();
                break;
            case FoeDigAppearStatus.Over:
                over();
                break;
        }
    }
}

public enum FoeDigAppearStatus
{
    /// <summary>The foe is below the ground.</summary>
    None = 0,

    /// <summary>Earth flies up.</summary>
    Prepare = 1,

    /// <summary>The foe is above the ground.</summary>
    Stay = 2,

    /// <summary>The foe can strike.</summary>
    Over = 3,
}
