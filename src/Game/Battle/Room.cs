namespace Game.Battle;

/// <summary>The place where the battle happens.</summary>
// TODO: room
public class Room : Unit
{
    public override string unitType => "Room";
}
