/*
 * Checks that a horse standing between the camera and a filmed horse becomes invisible, and
 * visible again when filming ends. The horses' own lives are suspended so that they stay where the
 * test puts them.
 */
using System.Numerics;
using Engine.Rendering;
using Fernhoof.Farm;

namespace Fernhoof.Tests;

public class ClearSightTests
{
    [Test]
    public void whoStandsBeforeAFilmedHorseFades()
    {
        using var visit = new FarmVisit(horseCount: 3);
        visit.host.Run(1f);
        FarmHorse filmed = visit.horses[0], before = visit.horses[1], behind = visit.horses[2];
        foreach (FarmHorse horse in visit.horses)
            horse.suspendLife();
        filmed.callCamera();
        visit.host.Run(3f);

        Vector3 place = filmed.Transform.Position;
        // The camera looks from the side of smaller z, so this horse blocks the view and the next
        // one does not.
        before.Transform.Position = place with { Z = place.Z - 3f };
        behind.Transform.Position = place with { Z = place.Z + 3f };
        visit.host.Run(1f);
        Assert.That((alpha(filmed), alpha(before), alpha(behind)), Is.EqualTo((1f, 0f, 1f)));

        FarmHorse.cancelPhotoCamera();
        visit.host.Run(1f);
        Assert.That(alpha(before), Is.EqualTo(1f));
    }

    private static float alpha(FarmHorse horse) => horse.Owner.GetComponentInChildren<ModelRenderer>()!.Tint.A;
}
