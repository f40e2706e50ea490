namespace Game.Battle;

/// <summary>The running battle, from its opening to its result.</summary>
// TODO: the battle's course
public partial class BattleObject : EducationObject
{
    /// <summary>1 or 2: the speed that the player chose.</summary>
    public int playSpeed { get; set; } = 1;
}
