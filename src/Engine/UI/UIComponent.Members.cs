namespace Engine.UI;

/// <summary>Finds the members for the generated half of a screen's class.</summary>
public partial class UIComponent
{
    /// <param name="number">Index among several with the same name, from 1.</param>
    protected void BindController(string name, out Controller member, int number = 1) =>
        Bind(name, controllers, static each => each.Name, out member, number);

    protected void BindTransition(string name, out Transition member, int number = 1) =>
        Bind(name, transitions, static each => each.Name, out member, number);

    protected void BindChild<T>(string name, out T member, int number = 1) where T : UIObject =>
        Bind(name, parts, static each => each.Name, out member, number);

    /// <summary>
    /// Leaves a missing member null. That happens when a class is used for another item than the one it was generated from, and between a
    /// change of a layout and the next build.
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
