namespace Game.Battle;

/// <summary>A possession of the player that affects the hero in battle, such as a book or a costume.</summary>
public interface IHeroGain
{
    /// <summary>Removes all its effects.</summary>
    void stop();
}
