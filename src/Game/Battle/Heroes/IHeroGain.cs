namespace Game.Battle;

/// <summary>Something of the player's that works on the hero in battle, such as a book or a costume.</summary>
public interface IHeroGain
{
    /// <summary>Takes back all that it gave him.</summary>
    void stop();
}
