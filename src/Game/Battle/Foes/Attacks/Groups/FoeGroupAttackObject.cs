namespace Game.Battle;

/// <summary>How many orders a leader has given to those of its company who have one kind of body.</summary>
public sealed class FoeGroupAttackObject
{
    public int curAtkIndex { get; set; }
}
