namespace Game.Meta;

partial class VanityData
{
    public bool remove() => alreadyOwned && Become(VanityStatus.Unlock, isNew: false, removeAction);

    /// <returns>Whether the animation for the new costume still had to be played.</returns>
    public bool playNewAnime()
    {
        var due = playNewAni;
        playNewAni = false;
        return due;
    }
}
