namespace Game.UI;

public static class CustomLoaderBinder
{
    /// <summary>Every loader that is built from now on is a <see cref="CustomLoader"/>.</summary>
    public static void BindAll() => UIClasses.RegisterLoader(static () => new CustomLoader());
}
