namespace Game.Meta;

/// <summary>The offer to go on after a defeat.</summary>
// TODO: revives - it ends by itself after ten seconds
public class ReviveObject : EducationObject
{
    /// <summary>One of <see cref="Revives.ReviveType"/>.</summary>
    public int reviveType { get; set; }

    /// <summary>The player declines.</summary>
    public void onCancelRevive()
    {
        if (reviveType == ReviveType.Limit)
            battleObject.triggerAddTime(false);
        else
            battleObject.triggerRevive(false);
    }
}
