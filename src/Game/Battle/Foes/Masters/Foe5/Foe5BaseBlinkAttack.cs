namespace Game.Battle;

/// <summary>
/// The tutor appears beside the hero. He counts two blinks each time, so he uses every second entry of <c>moveDistance</c>.
/// </summary>
public abstract class Foe5BaseBlinkAttack : FoeBlinkAttack
{
    /// <summary>Number of animations with which a ruler can fall.</summary>
    protected const int RulerLooks = 3;

    protected override int CountedBlinks => 2;

    protected void DropRuler(BulletConfig con, Vector2 place, string anime, double rate) => Shots.Put(con, place, data =>
    {
        data.ani = anime;
        data.attackRate = con.attackRate * rate;
    });

    /// <param name="look">Any number from 0 on; the animations repeat.</param>
    protected static string FallAnime(int look) => $"skill1_{look % RulerLooks + 1}";
}
