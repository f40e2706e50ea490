namespace Game.UI;

public static class CustomLoaderBinder
{
    /// <summary>Makes every new loader a <see cref="CustomLoader"/>.</summary>
    public static void BindAll() => UIClasses.RegisterLoader(static () => new CustomLoader());
}
