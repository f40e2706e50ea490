namespace Engine.UI;

/// <summary>Shows a text letter by letter. All letters stand at their final place from the beginning.</summary>
public sealed class TypingEffect(TextField textField) : IMotion
{
    private float secondsPerGlyph;
    private float time;
    private bool isRunning;

    /// <summary>Hides all letters.</summary>
    public void Start()
    {
        isRunning = false;
        textField.ShownLetters = 0;
    }

    /// <summary>False once all are shown.</summary>
    public bool PrintNext()
    {
        if (textField.IsDisposed || textField.ShownLetters >= textField.LetterCount)
            return false;

        textField.ShownLetters++;
        return textField.ShownLetters < textField.LetterCount;
    }

    /// <summary>Goes on by itself, one letter after another.</summary>
    public void PrintAll(float secondsEach)
    {
        secondsPerGlyph = Math.Max(0.001f, secondsEach);
        time = 0;
        isRunning = true;
        Motions.Add(this);
    }

    /// <summary>Shows everything at once.</summary>
    public void Cancel()
    {
        isRunning = false;
        textField.ShownLetters = int.MaxValue;
    }

    bool IMotion.Advance(float realSeconds)
    {
        for (time += realSeconds; isRunning && time >= secondsPerGlyph; time -= secondsPerGlyph)
            isRunning = PrintNext();
        return isRunning;
    }
}
