namespace Game.Battle;

/// <summary>
/// The captain shoots at places ahead of him in a random order. The first shot takes a random entry of the lists of times.
/// </summary>
public class Foe19Attack5 : Foe19BaseShotAttack
{
    private List<Vector2> places = [];

    public new Foe19Attack5Config config => (Foe19Attack5Config)base.config;

    protected override Vector2 Place => enemy.footCenter + places.Cycled(_currentCount) * new Vector2(-Shots.Side, 1);

    public override void prepare()
    {
        places = config.pos.InDrawnOrder(config.seq);
        base.prepare();
    }

    protected override int? EntryOf(int count) => _currentCount == 0 ? IntConvert.toCCRandomIndex(count) : null;
}

/// <summary>As <see cref="Foe19Attack5"/>, but the first shot always takes the first entry.</summary>
public sealed class Foe19Attack6 : Foe19Attack5
{
    protected override int? EntryOf(int count) => _currentCount == 0 ? 0 : null;
}
