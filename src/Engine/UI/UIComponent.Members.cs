namespace Engine.UI;

/// <summary>How the generated half of a screen's class finds its members.</summary>
public partial class UIComponent
{
    /// <param name="number">Which one, where several have the same name.</param>
    protected Controller BindController(string name, int number = 1)
    {
        foreach (var controller in controllers)
        {
            if (controller.Name == name && --number == 0)
                return controller;
        }

        return Missing<Controller>(name);
    }

    protected Transition BindTransition(string name, int number = 1)
    {
        foreach (var transition in transitions)
        {
            if (transition.Name == name && --number == 0)
                return transition;
        }

        return Missing<Transition>(name);
    }

    protected T BindChild<T>(string name, int number = 1) where T : UIObject
    {
        foreach (var part in parts)
        {
            if (part.Name == name && --number == 0)
                return part as T ?? Missing<T>(name);
        }

        return Missing<T>(name);
    }

    /// <summary>Happens when a class serves an item that it was not made from, and between a change of a layout and the next build.</summary>
    private T Missing<T>(string name) where T : class
    {
        Log.WarnOnce($"member {Url} {name}", $"{GetType().FullName} expects a {typeof(T).Name} called '{name}' in {Url}");
        return null!;
    }
}
