namespace Game.Tests.Battle;

/// <summary>Every draw is 0.01: all chances come true, and a bonus that draws does not shift the draws of others.</summary>
internal sealed class AlwaysLucky() : Random(1)
{
    public override int Next() => int.MaxValue / 100;

    public override float NextSingle() => 0.01f;
}
