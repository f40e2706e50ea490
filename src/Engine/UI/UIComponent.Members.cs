namespace Engine.UI;

/// <summary>How the generated half of a screen's class finds its members.</summary>
public partial class UIComponent
{
    /// <param name="number">Which one, where several have the same name.</param>
    protected void BindController(string name, out Controller member, int number = 1) =>
        Bind(name, controllers, static each => each.Name, out member, number);

    protected void BindTransition(string name, out Transition member, int number = 1) =>
        Bind(name, transitions, static each => each.Name, out member, number);

    protected void BindChild<T>(string name, out T member, int number = 1) where T : UIObject =>
        Bind(name, parts, static each => each.Name, out member, number);

    /// <summary>
    /// What is missing stays empty. It happens when a class serves an item that it was not made from, and between a change of a layout and the
    /// next build.
    /// </summary>
    private void Bind<TAll, T>(string name, TAll[] all, Func<TAll, string> nameOf, out T member, int number) where T : class
    {
        foreach (var each in all)
        {
            if (nameOf(each) == name && --number == 0 && each is T found)
            {
                member = found;
                return;
            }
        }

        member = null!;
        Log.WarnOnce($"member {Url} {name}", $"{GetType().FullName} expects a {typeof(T).Name} called '{name}' in {Url}");
    }
}
