namespace Game.Battle;

/// <summary>A skill of the hero is about to throw foes into the air: others may knock some of them out instead.</summary>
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
