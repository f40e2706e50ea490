namespace Game.Battle;

/// <summary>Settings of <see cref="Foe5Attack5"/>, which draws the number of strikes from <see cref="counts"/>.</summary>
public sealed partial class Foe5Attack5Config : Foe5Attack4Config
{
    [Read] public List<int> counts { get; private set; } = [];

    protected override int MostStrikes => Math.Max(counts.Max(), 1);

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        if (counts.Count == 0)
            counts = [count];
    }
}
