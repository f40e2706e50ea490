namespace Game.UI;

/// <summary>A node that shows a picture by its name.</summary>
public abstract class CCPicture : CCNode
{
    /// <summary>Used for the next <see cref="frameName"/>.</summary>
    public string? bundleName { get; set; }

    /// <summary>The address of a UI package's picture, "ui://CommonUI/StarSmall", or the name of a texture.</summary>
    public string? frameName
    {
        get;
        set
        {
            if (field == value)
                return;

            field = value;
            updateTexture();
        }
    }

    public abstract void updateTexture();

    /// <param name="name">The recycler's bin for that kind.</param>
    protected static T SpawnPicture<T>(string name, string? frameName, string? bundleName) where T : CCPicture, new()
    {
        var made = Spawn<T>(name);
        made.bundleName = bundleName;
        made.frameName = frameName;
        made.scale = 1;
        made.rotation = 0;
        made.color = Color.White;
        return made;
    }
}
