/*
 * Builds a small demo: Build makes the camera, the recycler, a bow and a target at the same
 * height. The bow's routine asks the recycler for an arrow, which flies right until its trigger
 * touches a collider, tells a Target about the strike and goes back to the recycler. Bow and Arrow
 * share only Recycler.Current and the bin name "Arrow", so Build has to register that bin under
 * the name that Shoot spawns.
 */
using System.Collections;
using System.Numerics;
using Engine;
using Engine.Collision;
using Engine.Drawing;
using Engine.Scenes;

/// <summary>A bow sends an arrow every half second. The target turns red for a moment when one strikes it.</summary>
public static class ArcheryScene
{
    /// <summary>
    /// One pixel per unit makes this picture one unit wide and high, so an object's LocalScale is
    /// also its size in units.
    /// </summary>
    private static readonly Sprite Block = new(Texture.White, new Rect(0, 0, 1, 1), pivot: new Vector2(0.5f), pixelsPerUnit: 1);

    public static void Build()
    {
        BattleCameraRig.Create().Camera.ClearColor = Color.Parse("#EBDCBD");
        new SceneObject("Recycler").Add<Recycler>().AddBin("Arrow", arrow => arrow.Add<Arrow>());
        new SceneObject("Bow").Add<Bow>().Transform.Position = new Vector2(2, 6);
        new SceneObject("Target").Add<Target>().Transform.Position = new Vector2(13, 6);
    }

    private sealed class Bow : Component
    {
        protected override void OnStarted() => StartRoutine(Shoot());

        private IEnumerator Shoot()
        {
            while (true)
            {
                Recycler.Current!.Spawn("Arrow", Transform.Position);
                yield return new Wait(0.5f);
            }
        }
    }

    private sealed class Arrow : Component, IContactListener
    {
        protected override void OnCreated()
        {
            Transform.LocalScale = new Vector3(1.2f, 0.1f, 1);
            var picture = Owner.Add<SpriteRenderer>();
            (picture.Sprite, picture.Color) = (Block, Color.Black);
            // The tip meets the target after 11 - 0.6 - 0.25 = 10.15 units, which takes about half
            // a second at this speed.
            Owner.Add<Body>().Velocity = new Vector2(20, 0);
            var tip = Owner.Add<PolygonCollider>();
            tip.SetBox(1, 1); // scaled with the object, like the picture
            tip.IsTrigger = true;
        }

        public void OnContactBegin(Contact contact)
        {
            // Whatever was struck may be gone or have no Target, and the arrow is given back all
            // the same.
            contact.Other?.Get<Target>()?.Strike();
            Recycler.Current!.Despawn(Owner);
        }

        public void OnContactEnd(Contact contact) { }
    }

    public sealed class Target : Component
    {
        private SpriteRenderer picture = null!;

        public int Strikes { get; private set; }

        public void Strike()
        {
            Strikes++;
            StartRoutine(Blush());
        }

        protected override void OnCreated()
        {
            Transform.LocalScale = new Vector3(0.5f, 3, 1);
            picture = Owner.Add<SpriteRenderer>();
            picture.Sprite = Block;
            picture.Color = Color.Black;
            Owner.Add<PolygonCollider>().SetBox(1, 1);
        }

        private IEnumerator Blush()
        {
            picture.Color = Color.Parse("#C8321F");
            yield return new Wait(0.2f);
            picture.Color = Color.Black;
        }
    }
}
