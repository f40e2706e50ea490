namespace Game.Battle;

partial class FoeWanderMove2Config
{
    /// <summary>Always 0: no foe follows another one yet.</summary>
    public int followEnemy => 0;
}
