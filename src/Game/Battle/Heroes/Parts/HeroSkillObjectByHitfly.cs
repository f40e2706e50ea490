namespace Game.Battle;

/// <summary>
/// Parameters of a hero's skill that is about to throw foes into the air. Other skills can ask for some to be knocked away
/// instead.
/// </summary>
public partial class HeroSkillObjectByHitfly
{
    public bool hitout { get; set; }

    public int hitoutCount { get; set; }

    public void clear()
    {
        hitout = false;
        hitoutCount = 0;
    }
}
