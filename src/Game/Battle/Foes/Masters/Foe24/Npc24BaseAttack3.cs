namespace Game.Battle;

/// <summary>The kite flyer as an ally: he is visible only during his dive, and doesn't mark the ground.</summary>
public sealed class Npc24BaseAttack3 : Foe24BaseAttack3
{
    protected override Vector2 Ground => (attackTarget ?? enemy).groundCenter;

    protected override void OnLeap(float seconds) => enemy.visible = true;

    protected override void OnDived() => enemy.visible = false;
}
