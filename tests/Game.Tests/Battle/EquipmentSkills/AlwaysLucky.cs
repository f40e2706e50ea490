namespace Game.Tests.Battle;

/// <summary>Every draw is 0.01: all chances come true, and a bonus that draws does not shift the draws of others.</summary>
internal sealed class AlwaysLucky : Random
{
    public override int Next() => int.MaxValue / 100;
}
