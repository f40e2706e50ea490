/*
 * Lends out effects and takes them back when they are over, so a scene creates a new figure only
 * when none is waiting. The scene must call Update each frame, since that is what ends effects and
 * frees them for Take.
 */
namespace Game.Battle;

/// <summary>The running effects of one class in a scene, and those that wait to be used again.</summary>
internal sealed class RoomEffects<T>(RoomSceneObject scene) where T : RoomEffectObject, new()
{
    private readonly ExtendList<T> playing = [];
    private readonly Queue<T> waiting = new();

    public int Count => playing.Count;

    public T Take()
    {
        if (!waiting.TryDequeue(out var effect))
        {
            // Unit and scene are set before start, which may need them to place the figure.
            effect = new T { unit = scene.unit, sceneObject = scene };
            effect.start();
        }

        playing.Add(effect);
        return effect;
    }

    public void Update(float dt)
    {
        foreach (var effect in playing.Array)
        {
            effect.update(dt);
            if (!effect.isOver)
                continue;

            playing.Remove(effect);
            waiting.Enqueue(effect);
        }
    }

    public void Clear()
    {
        // Waiting effects still own a hidden figure, so they are stopped too.
        foreach (var effect in playing.Array.Concat(waiting))
            effect.stop();
        playing.Clear();
        waiting.Clear();
    }
}
